import { ButtonAnswers } from "./Answers";
import type { PageProps } from "./pages";
import { PicturePage } from "./PicturePage";
import { Speaker } from "./Speaker";

const digits = ["1", "2", "3", "4"];

/** A recording, and a picture with four numbers. */
export const ItemTen = ({ question, replayAudio }: PageProps<"10">) => (
  <PicturePage picture={question.image_url}>
    <Speaker size="small" replayAudio={replayAudio} />
    <ButtonAnswers question={question} options={digits} />
  </PicturePage>
);
