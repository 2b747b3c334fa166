import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useAppSelector } from "@/kit/store";
import { useParams } from "@/kit/useParams";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useRoomAcross } from "@/widgets/DeviceDimensions";
import { PlainHeader } from "@/widgets/headers/PlainHeader";
import { Press } from "@/widgets/Press";
import { ScrollView } from "@/widgets/scrolling";
import { Text } from "@/widgets/Text";
import { constant, type } from "@/widgets/theme";
import { ExamText } from "../ExamText";
import { QuestionListItem } from "./QuestionListItem";
import { useOpenQuestion } from "./useOpenQuestion";

/** The questions of a round by their parts, one part open at a time. */
export function QuestionListScreen() {
  const { checkAnswer } = useParams<"QuestionListScreen">();
  const { translations } = useTranslate();
  const { examList, examQuestions, examIndex, examFinish, examSettings } = useAppSelector(
    (state) => state.examArea,
  );
  const openQuestion = useOpenQuestion();
  const paddingHorizontal = useRoomAcross() < 360 ? 30 : 50;
  const [open, setOpen] = useState(
    () => examList.find(({ title }) => title === examQuestions?.[examIndex]?.part)?.index,
  );
  const heading = checkAnswer ? "Exam.ExamResult.Title" : "Exam.ExamList.Title";

  return (
    <View style={styles.screen}>
      <PlainHeader themeColor={constant.WORD_THEME_COLOR} title={translations[heading]} />
      <ScrollView contentContainerStyle={[styles.page, { paddingHorizontal }]}>
        {examList.map(({ index, title, content }) => {
          const isOpen = index === open;
          const more = isOpen ? "Favorite.Word.DisplayLess" : "Favorite.Word.CheckAll";
          return (
            <View key={index}>
              <Press
                aria-expanded={isOpen}
                style={styles.header}
                onPress={() => setOpen(isOpen ? undefined : index)}
              >
                <View style={styles.title}>
                  <ExamText
                    text={title}
                    languageCode={examSettings.languageCode}
                    look={titleLook}
                  />
                </View>
                <Text style={styles.more}>{translations[more]}</Text>
              </Press>
              {isOpen && (
                <QuestionListItem
                  data={content}
                  checkAnswer={examFinish}
                  onPress={openQuestion}
                />
              )}
            </View>
          );
        })}
      </ScrollView>
    </View>
  );
}

const titleLook = {
  ...type.fs16B,
  lineHeight: 22,
  color: constant.LAYER_ONE_BLUE,
} as const;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: constant.BACKGROUND_COLOR },
  page: { paddingVertical: 40 },
  header: {
    flexDirection: "row",
    alignItems: "flex-end",
    gap: 8,
    minHeight: 44,
    marginBottom: 20,
    paddingBottom: 4,
    borderBottomWidth: 1,
    borderBottomColor: constant.LAYER_THREE_GRAY,
  },
  title: { flex: 1 },
  more: { ...type.fs14, lineHeight: 22, color: constant.LAYER_TWO_GRAY },
});
