import { StyleSheet, View } from "react-native";
import { ExamText } from "../../ExamText";
import { QuestionPicture } from "../../questions/QuestionPicture";
import { themeConfig } from "../../themeConfig";
import { ExplanationOptions } from "../block/ExplanationOption";
import { ExplanationSingleQuestion } from "../block/ExplanationSingleQuestion";
import { ExplanationTitle } from "../block/ExplanationTitle";
import { ScriptBox } from "../block/ScriptBox";
import { useExplained } from "../block/useExplained";
import type { ExplanationProps } from "./kinds";

/** A picture and the same in Chinese, with a recording, a text, or the options alone. */
export function ExplanationItemTwelve({
  question,
}: ExplanationProps<"11" | "12" | "14">) {
  const { languageCode, verdict } = useExplained(question);
  const { analyze, options } = question;
  const translation = analyze?.chinese_translation;

  return (
    <View style={styles.page}>
      <QuestionPicture uri={question.image_url} />
      {translation?.image ? <QuestionPicture uri={translation.image} /> : null}
      {question.type === "12" && (
        <ScriptBox
          audio={question.audio_url}
          script={question.article}
          translation={translation?.article}
        />
      )}
      <View style={styles.question}>
        <ExplanationTitle />
        {question.type === "14" && question.article ? (
          <ExamText
            text={question.article}
            languageCode={languageCode}
            look={themeConfig.articleText}
          />
        ) : null}
        <ExplanationOptions type="number" {...{ options, verdict, languageCode }} />
      </View>
      <ExplanationSingleQuestion
        hidesQuestion
        isArticle={question.type !== "12"}
        optionType="number"
        question={question}
        analyze={analyze}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12, paddingTop: 12 },
  question: { gap: 12, paddingTop: 8, paddingHorizontal: 20 },
});
