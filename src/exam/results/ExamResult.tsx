import { Image, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import picture from "@/assets/figure/test_icon_end.png";
import { goTo } from "@/kit/navigation";
import { usePage } from "@/kit/page";
import { useAppDispatch, useAppSelector } from "@/kit/store";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { Bottom } from "@/widgets/buttons/Bottom";
import { NeumorphismButton } from "@/widgets/buttons/NeumorphismButton";
import { PlainHeader } from "@/widgets/headers/PlainHeader";
import { LoadFailed } from "@/widgets/LoadFailed";
import { ScrollView } from "@/widgets/scrolling";
import { Text } from "@/widgets/Text";
import { constant, space, type } from "@/widgets/theme";
import { openRun } from "../taking/openRun";
import { countCorrect, countQuestions } from "../taking/score";
import { actions } from "../taking/state";
import { getTestDuration } from "./duration";
import { examModeType } from "./examModes";
import { ResultBar } from "./ResultBar";
import { showAnalysis } from "./showAnalysis";

/** How a round went, just handed in or looked at again. */
export function ExamResult() {
  const { goOnTo } = usePage();
  const dispatch = useAppDispatch();
  const { translations, langKey: lang } = useTranslate();
  const { bottom } = useSafeAreaInsets();
  const exam = useAppSelector((state) => state.examArea);
  const { bookCode, bookName, chapter, answers, examList, examSettings } = exam;
  const { examMode } = examSettings;
  const hasAnalysis = showAnalysis(exam.analysis);

  const leave = () => goOnTo("ExamHomePageScreen");
  const takeAgain = () => {
    dispatch(actions.reset());
    openRun("ExamScreen", { bookCode, bookName, chapter, examSettings });
  };

  return (
    <View style={styles.screen}>
      <PlainHeader
        themeColor={constant.WORD_THEME_COLOR}
        title={translations["Exam.ExamResult.ResultTitle"]}
        goBack={leave}
      />
      <ScrollView style={styles.screen} contentContainerStyle={styles.page}>
        <Image source={picture} style={styles.picture} />
        <Text style={styles.title}>{translations["Word.ExamResult.Title"]}</Text>
        <View>
          <Text style={styles.subtitle}>{bookName}</Text>
          <Text style={styles.subtitle}>{examMode && examModeType[examMode]}</Text>
        </View>
        <View style={styles.rows}>
          <Row
            label={translations["Word.ExamResult.ExamTime"]}
            value={getTestDuration(exam.startTime, exam.endTime)}
          />
          <Row
            label={translations["Word.ExamResult.ExamAmount"]}
            value={countQuestions(examList)}
          />
          <Row
            label={translations["Word.ExamResult.CorrectAmount"]}
            value={countCorrect(answers)}
          />
          {examMode === "test" &&
            exam.scoreSection?.map(({ section, score }, index) => (
              <Row key={index} label={`${section}：`} value={score} />
            ))}
        </View>
        <View style={styles.bars}>
          {examList.map(({ index, title, total }) => (
            <ResultBar
              key={index}
              title={title}
              correct={countCorrect(answers, title)}
              total={total}
            />
          ))}
        </View>
        {exam.uploadFailed && !hasAnalysis && (
          <LoadFailed onRetry={() => dispatch(actions.getAnalysis({ lang }))} />
        )}
        <View style={styles.buttons}>
          {hasAnalysis && (
            <Button
              text={translations["Exam.ExamResult.Analysis"]}
              onPress={() => goTo("ExamResultModal")}
            />
          )}
          <Button
            text={translations["Exam.ExamResult.DetailButton"]}
            onPress={() => goTo("QuestionListScreen", { checkAnswer: true })}
          />
        </View>
      </ScrollView>
      <View style={[styles.bottom, { marginBottom: Math.max(bottom, 20) }]}>
        <Bottom
          textLeft={translations["Word.ExamResult.ExamAgain"]}
          textRight={translations["Word.ExamResult.Exit"]}
          fontSize={18}
          textColor={constant.BLACK}
          lineColor={constant.LAYER_THREE_GRAY}
          leftFunction={takeAgain}
          rightFunction={leave}
        />
      </View>
    </View>
  );
}

const Row = ({ label, value }: { label: string; value: string | number }) => (
  <View style={styles.row}>
    <Text style={styles.rowText}>{label}</Text>
    <Text style={styles.rowText}>{value}</Text>
  </View>
);

const Button = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <NeumorphismButton
    text={text}
    neomorphStyle={styles.button}
    textStyle={type.fs18B}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: constant.BACKGROUND_COLOR },
  page: { alignItems: "center", gap: space.md, paddingVertical: space.lg },
  picture: { width: 120, height: 120 },
  title: { fontSize: 22, fontWeight: "bold", color: constant.BLACK },
  subtitle: {
    ...type.fs18B,
    paddingHorizontal: space.page,
    lineHeight: 26,
    textAlign: "center",
    color: constant.LAYER_ONE_BLUE,
  },
  rows: { gap: 6, width: 220 },
  row: { flexDirection: "row", justifyContent: "space-between", gap: space.sm },
  rowText: { ...type.fs16, lineHeight: 22, color: constant.BLACK },
  bars: {
    alignItems: "center",
    alignSelf: "stretch",
    gap: 8,
    marginVertical: space.sm,
  },
  buttons: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "center",
    gap: 20,
    paddingHorizontal: space.page,
  },
  button: {
    minWidth: 120,
    minHeight: 44,
    paddingHorizontal: 12,
    borderRadius: 7,
    shadowOpacity: 0.65,
  },
  bottom: { alignSelf: "center", width: "90%" },
});
