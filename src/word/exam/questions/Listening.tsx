import speaker from "@/assets/screen/Word/word_icon_speaker_xl.png";
import { ChoiceQuestion } from "./ChoiceQuestion";
import type { QuestionProps } from "./QuestionProps";
import { QuestionSpeaker } from "./QuestionSpeaker";

/** Which word is heard? */
export const Listening = (props: QuestionProps) => (
  <ChoiceQuestion {...props}>
    <QuestionSpeaker question={props.question} picture={speaker} size={100} />
  </ChoiceQuestion>
);
