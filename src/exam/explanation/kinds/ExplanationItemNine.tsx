import { StyleSheet, View } from "react-native";
import { QuestionPicture } from "../../questions/QuestionPicture";
import { ExplanationSingleQuestion } from "../block/ExplanationSingleQuestion";
import { ScriptBox } from "../block/ScriptBox";
import type { ExplanationProps } from "./kinds";

/** A dialogue with its script. Some have a picture. */
export const ExplanationItemNine = ({ question }: ExplanationProps<"9" | "10">) => (
  <View style={styles.page}>
    {question.type === "10" && <QuestionPicture uri={question.image_url} />}
    <ScriptBox
      audio={question.audio_url}
      script={question.analyze?.article}
      translation={question.analyze?.chinese_translation_article}
    />
    <ExplanationSingleQuestion
      question={question}
      analyze={question.analyze}
      optionType="number"
    />
  </View>
);

const styles = StyleSheet.create({ page: { paddingTop: 12 } });
