import { StyleSheet, View } from "react-native";
import { useAppSelector } from "@/kit/store";
import { ExamText } from "../ExamText";
import { themeConfig } from "../themeConfig";
import { CircleButton } from "./CircleButton";
import type { PageProps } from "./pages";
import { useAnswer } from "./useAnswer";

/** A question set in a text, with options to read. */
export function ItemFive({ question }: PageProps<"5">) {
  const languageCode = useAppSelector(
    (state) => state.examArea.examSettings.languageCode,
  );
  const { selected, choose } = useAnswer(question);

  return (
    <View style={styles.page}>
      <ExamText
        text={question.article}
        languageCode={languageCode}
        look={themeConfig.articleText}
      />
      <View style={styles.options}>
        <CircleButton option={question.options} selected={selected} onPress={choose} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 28, paddingBottom: 30, paddingHorizontal: 30 },
  options: { marginTop: 60, paddingHorizontal: 10 },
});
