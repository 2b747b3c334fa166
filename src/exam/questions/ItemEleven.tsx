import { TextAnswers } from "./Answers";
import type { PageProps } from "./pages";
import { PicturePage } from "./PicturePage";

/** A picture to be read, with options. */
export const ItemEleven = ({ question }: PageProps<"11">) => (
  <PicturePage picture={question.image_url}>
    <TextAnswers question={question} options={question.options} />
  </PicturePage>
);
