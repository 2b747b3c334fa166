import { StyleSheet } from "react-native";
import { Text } from "@/widgets/Text";
import { Colors } from "@/widgets/theme";
import { ChoiceQuestion } from "./ChoiceQuestion";
import type { QuestionProps } from "./QuestionProps";

/** Which word has this meaning? */
export const ChineseToEnglish = (props: QuestionProps) => (
  <ChoiceQuestion {...props}>
    <Text numberOfLines={2} style={styles.meaning}>
      {props.question.question}
    </Text>
  </ChoiceQuestion>
);

const styles = StyleSheet.create({
  meaning: {
    width: "76%",
    fontSize: 28,
    fontWeight: "700",
    textAlign: "center",
    color: Colors.darkText,
  },
});
