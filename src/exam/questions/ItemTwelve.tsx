import { TextAnswers } from "./Answers";
import type { PageProps } from "./pages";
import { PicturePage } from "./PicturePage";
import { Speaker } from "./Speaker";

/** A picture and a recording, with options to read. */
export const ItemTwelve = ({ question, replayAudio }: PageProps<"12">) => (
  <PicturePage picture={question.image_url}>
    <Speaker size="small" replayAudio={replayAudio} />
    <TextAnswers question={question} options={question.options} />
  </PicturePage>
);
