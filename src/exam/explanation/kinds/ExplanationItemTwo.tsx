import { View } from "react-native";
import { ExplanationSingleQuestion } from "../block/ExplanationSingleQuestion";
import { Replay } from "../block/Replay";
import type { ExplanationProps } from "./kinds";

/** A question that was only heard. */
export const ExplanationItemTwo = ({ question }: ExplanationProps<"2" | "13">) => (
  <View>
    <Replay address={question.audio_url} size="large" />
    <ExplanationSingleQuestion
      question={question}
      analyze={question.analyze}
      optionType={question.type === "13" ? "number" : undefined}
    />
  </View>
);
