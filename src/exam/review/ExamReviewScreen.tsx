import { StyleSheet, View } from "react-native";
import { goTo } from "@/kit/navigation";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { HeaderBar } from "@/widgets/headers/HeaderBar";
import { titleLine } from "@/widgets/headers/titleLine";
import { ScrollView } from "@/widgets/scrolling";
import { Text } from "@/widgets/Text";
import { constant } from "@/widgets/theme";
import { CollapseGroup } from "./CollapseGroup";
import type { ReviewedQuestion } from "./CollapseGroup";

/** R: right, W: wrong. */
const rowsOf = (results: string): ReviewedQuestion[] =>
  [...results].map((result, index) => ({
    isCorrect: result === "R",
    pin: [2, 5, 6].includes(index),
  }));

const parts = [
  { title: "第一大題", content: rowsOf("RWWRRRRR") },
  { title: "第二大題", content: rowsOf("RRWRRRRR") },
  { title: "第三大題", content: rowsOf("WWWRWWRW") },
];

/** A test part by part, each question with its result. A press leads to the explanations. */
export function ExamReviewScreen() {
  const { translations } = useTranslate();

  return (
    <View style={styles.screen}>
      <HeaderBar themeColor={constant.WORD_THEME_COLOR}>
        <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
          {translations["Exam.ExamResult.ResultTitle"]}
        </Text>
      </HeaderBar>
      <ScrollView contentContainerStyle={styles.page}>
        {parts.map((part) => (
          <CollapseGroup
            key={part.title}
            {...part}
            itemOnPress={() => goTo("ExamExplanationScreen")}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: constant.BACKGROUND_COLOR },
  title: { ...titleLine, fontWeight: "700", color: constant.WHITE },
  page: { gap: 20, paddingVertical: 20 },
});
