import { View } from "react-native";
import { TextAnswers } from "./Answers";
import type { PageProps } from "./pages";
import { Speaker } from "./Speaker";

/** A recording, with options to read. */
export const ItemNine = ({ question, replayAudio }: PageProps<"9">) => (
  <View>
    <Speaker size="large" replayAudio={replayAudio} />
    <TextAnswers question={question} options={question.options} />
  </View>
);
