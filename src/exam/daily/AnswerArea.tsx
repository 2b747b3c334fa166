import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { goTo } from "@/kit/navigation";
import type { Product } from "@/data/catalogue";
import type { DailyExam } from "@/data/client/exams";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { Press } from "@/widgets/Press";
import { Surface } from "@/widgets/Surface";
import { Text } from "@/widgets/Text";
import { Colors } from "@/widgets/theme";
import { showToast } from "@/widgets/Toast";
import { optionLetters, placeOfAnswer } from "../answer";
import { ExamText } from "../ExamText";
import { PillButton } from "../PillButton";

/** The options of the daily question. Each choice is judged at once, as often as the learner likes. */
export function AnswerArea({ exam, product }: { exam: DailyExam; product?: Product }) {
  const { translations } = useTranslate();
  const [chosen, setChosen] = useState<number | null>(null);
  const options = exam.options ?? [];
  const isRight = (index: number | null) => index === placeOfAnswer(exam.answer);

  const choose = (index: number) => {
    const verdict = isRight(index) ? "Correct" : "Wrong";
    setChosen(index);
    showToast(translations[`Exam.DailyMultipleChoice.Answer.${verdict}`]);
  };

  const showExplanation = () => {
    const { code, article, analyze, answer } = exam;
    goTo("DailyAnswerDetailScreen", {
      product,
      question: { code, article, analyze, options },
      answer: {
        answer,
        correct: isRight(chosen) ? "correct" : "wrong",
        inputIndex: chosen,
      },
      languageCode: product?.language_code,
    });
  };

  return (
    <>
      {options.map((text, index) => (
        <Press key={index} style={styles.option} onPress={() => choose(index)}>
          <ExamText
            text={`(${optionLetters[index] ?? ""}) ${text}`}
            languageCode={product?.language_code}
          />
        </Press>
      ))}
      <View accessibilityRole="radiogroup" style={styles.choices}>
        {options.map((text, index) => (
          <Choice
            key={index}
            title={optionLetters[index] ?? ""}
            isSelected={index === chosen}
            onPress={() => choose(index)}
          />
        ))}
      </View>
      <PillButton
        title={translations["Exam.DailyMultipleChoice.ShowAnswerButton"]}
        onPress={showExplanation}
      />
    </>
  );
}

type ChoiceProps = { title: string; isSelected: boolean; onPress: () => void };

const Choice = ({ title, isSelected, onPress }: ChoiceProps) => (
  <Press
    accessibilityRole="radio"
    accessibilityLabel={title}
    aria-checked={isSelected}
    style={styles.choice}
    onPress={onPress}
  >
    <Surface inner style={styles.radio}>
      {isSelected && <View style={styles.dot} />}
    </Surface>
    <Text style={styles.choiceLetter}>{title}</Text>
  </Press>
);

const styles = StyleSheet.create({
  option: { paddingVertical: 6 },
  choices: { flexDirection: "row" },
  choice: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 6,
    minHeight: 48,
  },
  radio: {
    width: 26,
    height: 26,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 13,
  },
  dot: { width: 14, height: 14, borderRadius: 7, backgroundColor: Colors.wordTheme },
  choiceLetter: { fontSize: 25, fontWeight: "bold", color: Colors.darkText },
});
