import { StyleSheet, View } from "react-native";
import answer from "@/assets/screen/ExamArea/answer.png";
import list from "@/assets/screen/ExamArea/list.png";
import pin from "@/assets/screen/ExamArea/pin.png";
import pinGrey from "@/assets/screen/ExamArea/pin_grey.png";
import pinLight from "@/assets/screen/ExamArea/pin_light.png";
import { goTo } from "@/kit/navigation";
import { useAppDispatch, useAppSelector } from "@/kit/store";
import type { ExamQuestion } from "@/data/client/examQuestions";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { Text } from "@/widgets/Text";
import { ExamText } from "../ExamText";
import { actions } from "../taking/state";
import { themeConfig } from "../themeConfig";
import { ToolbarButton } from "./ToolbarButton";

type Props = {
  question: ExamQuestion;
  /** Set where the bar stands above an explanation. */
  analysisMode?: boolean;
};

/** Where the learner is, and the ways to the list of questions and to the explanation. */
export function ExamToolbar({ question, analysisMode = false }: Props) {
  const { translations } = useTranslate();
  const pageCode = useAppSelector((state) => state.examArea.pageCode);
  const { examMode, languageCode } = useAppSelector(
    (state) => state.examArea.examSettings,
  );

  return (
    <View style={styles.bar}>
      <View accessibilityRole="header" style={styles.title}>
        <ExamText
          text={question.part}
          languageCode={languageCode}
          look={themeConfig.questionNumberText}
        />
        <View style={styles.code}>
          <Text style={themeConfig.questionNumberSeparator}>|</Text>
          <Text style={themeConfig.questionNumberText}>{pageCode}</Text>
        </View>
      </View>
      <ToolbarButton
        label={translations["Exam.ExamList.Title"]}
        imgSource={list}
        onPress={() => goTo("QuestionListScreen", { checkAnswer: false })}
      />
      {!analysisMode && examMode !== "test" && (
        <ToolbarButton
          label={translations["Exam.Explantaion.Header.Analysis"]}
          imgSource={answer}
          onPress={() => goTo("ExamExplanationScreen")}
        />
      )}
      <PinButton isCloze={question.type === "6"} />
    </View>
  );
}

/** Marks the page for later. A cloze is marked blank by blank, on its answer sheet. */
function PinButton({ isCloze }: { isCloze: boolean }) {
  const dispatch = useAppDispatch();
  const { translations } = useTranslate();
  const isPinned = useAppSelector(({ examArea }) =>
    Boolean(examArea.pins[examArea.pageCode]),
  );
  const isSheetOpen = useAppSelector((state) => state.examArea.itemSixDragViewShow);
  const disabled = isCloze && !isSheetOpen;

  return (
    <ToolbarButton
      label={translations["Exam.Toolbar.Pin"]}
      isOn={isPinned}
      disabled={disabled}
      imgSource={disabled ? pinGrey : isPinned ? pin : pinLight}
      onPress={() => dispatch(actions.togglePins())}
    />
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    gap: 2 * themeConfig.toolButton.marginHorizontal,
    paddingVertical: 8,
    paddingHorizontal: 20,
  },
  title: {
    flex: 1,
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    columnGap: 8,
  },
  code: { flexDirection: "row", gap: 8 },
});
