import { StyleSheet, View } from "react-native";
import type { Answerable } from "../taking/ExamService";
import { CircleButton } from "./CircleButton";
import { ExamButtonGroup } from "./ExamButtonGroup";
import { useAnswer } from "./useAnswer";

type Props = { question: Answerable; options: readonly string[] };

/** The options of a question, to be read. */
export function TextAnswers({ question, options }: Props) {
  const { selected, choose } = useAnswer(question);

  return (
    <View style={styles.texts}>
      <CircleButton option={options} selected={selected} onPress={choose} />
    </View>
  );
}

/** Wide buttons, for options that are heard or short. */
export function ButtonAnswers({ question, options }: Props) {
  const { selected, choose } = useAnswer(question);

  return <ExamButtonGroup option={options} selected={selected} onPress={choose} />;
}

const styles = StyleSheet.create({
  texts: { alignSelf: "center", width: "80%", paddingBottom: 12 },
});
