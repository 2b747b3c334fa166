import { StyleSheet, View } from "react-native";
import type { Explanation } from "@/data/client/examQuestions";
import { ExamText } from "../../ExamText";
import { themeConfig } from "../../themeConfig";
import { ExplanationOptions } from "../block/ExplanationOption";
import { ExplanationSingleQuestion } from "../block/ExplanationSingleQuestion";
import { ExplanationTitle } from "../block/ExplanationTitle";
import { useExplained } from "../block/useExplained";
import type { DailyProps } from "../block/useExplained";

type Props = {
  question: {
    code: string;
    article?: string;
    options?: readonly string[];
    answer?: string;
    analyze?: Explanation;
  };
  /** Of the daily question, which belongs to no exam. */
  dailyProps?: DailyProps;
};

/** A question set in a text, with options that were read. */
export function ExplanationItemFive({ question, dailyProps }: Props) {
  const { article, options, analyze } = question;
  const { languageCode, optionType, verdict } = useExplained(question, dailyProps);

  return (
    <View>
      <View style={styles.question}>
        <ExplanationTitle />
        {article ? (
          <ExamText
            text={article}
            languageCode={languageCode}
            look={themeConfig.articleText}
          />
        ) : null}
        <ExplanationOptions type={optionType} {...{ options, verdict, languageCode }} />
      </View>
      <ExplanationSingleQuestion
        hidesQuestion
        isArticle
        {...{ question, analyze, dailyProps }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  question: { gap: 12, paddingTop: 12, paddingHorizontal: 20 },
});
