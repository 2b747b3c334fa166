import { StyleSheet, View } from "react-native";
import { QuestionPicture } from "../../questions/QuestionPicture";
import { ScriptBox } from "../block/ScriptBox";
import { ExplainedSet } from "./ExplainedSet";
import type { ExplanationProps } from "./kinds";

/** A recording with its script, and the questions about it. */
export function ExplanationItemThree({ question }: ExplanationProps<"3" | "4">) {
  const { analyze, image_url, audio_url, content } = question;
  const translation = analyze?.chinese_translation;
  const isMeasured = question.type === "4";

  return (
    <View style={styles.page}>
      {image_url ? <QuestionPicture uri={image_url} isMeasured={isMeasured} /> : null}
      {translation?.image ? (
        <QuestionPicture uri={translation.image} isMeasured={isMeasured} />
      ) : null}
      <ScriptBox
        audio={audio_url}
        script={analyze?.question}
        translation={translation?.content}
      />
      <ExplainedSet hasTitle questions={content} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { gap: 8, paddingTop: 12 } });
