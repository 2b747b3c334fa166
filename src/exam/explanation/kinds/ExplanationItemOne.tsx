import { StyleSheet, View } from "react-native";
import { QuestionPicture } from "../../questions/QuestionPicture";
import { ExplanationSingleQuestion } from "../block/ExplanationSingleQuestion";
import { Replay } from "../block/Replay";
import type { ExplanationProps } from "./kinds";

/** A picture with statements that were heard, or words that were put in order. */
export const ExplanationItemOne = ({ question }: ExplanationProps<"1" | "8">) => (
  <View style={styles.page}>
    {question.type === "1" && <QuestionPicture uri={question.image_url} />}
    <Replay address={question.audio_url} size="small" />
    <ExplanationSingleQuestion question={question} analyze={question.analyze} />
  </View>
);

const styles = StyleSheet.create({ page: { gap: 12, paddingTop: 12 } });
