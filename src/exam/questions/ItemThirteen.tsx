import { View } from "react-native";
import { ButtonAnswers } from "./Answers";
import type { PageProps } from "./pages";
import { Speaker } from "./Speaker";

const digits = ["1", "2", "3", "4"];

/** Question and options are heard. */
export const ItemThirteen = ({ question, replayAudio }: PageProps<"13">) => (
  <View>
    <Speaker size="large" replayAudio={replayAudio} />
    <ButtonAnswers question={question} options={digits} />
  </View>
);
