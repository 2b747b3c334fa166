import { StyleSheet, View } from "react-native";
import { themeConfig } from "../../themeConfig";
import type { PageProps } from "../pages";
import { CodeRow } from "./CodeRow";
import { Passages } from "./Passages";
import { SubQuestions } from "./SubQuestions";

/** Passages that stay in view while the learner goes through their questions. */
export const ItemSeven = ({ question }: PageProps<"7">) => (
  <View style={styles.page}>
    <Passages passages={question.article} />
    <CodeRow />
    <SubQuestions
      questions={question.content}
      part={question.part}
      look={themeConfig.articleText}
    />
  </View>
);

const styles = StyleSheet.create({
  page: { gap: 10, paddingTop: 12 },
});
