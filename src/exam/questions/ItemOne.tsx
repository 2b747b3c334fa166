import { ButtonAnswers } from "./Answers";
import type { PageProps } from "./pages";
import { PicturePage } from "./PicturePage";
import { Speaker } from "./Speaker";

const letters = ["A", "B", "C", "D"];

/** Four statements about a picture are heard. One is true. */
export const ItemOne = ({ question, replayAudio }: PageProps<"1">) => (
  <PicturePage picture={question.image_url}>
    <Speaker size="small" replayAudio={replayAudio} />
    <ButtonAnswers question={question} options={letters} />
  </PicturePage>
);
