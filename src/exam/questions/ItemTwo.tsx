import { StyleSheet, View } from "react-native";
import { Text } from "@/widgets/Text";
import { themeConfig } from "../themeConfig";
import { ButtonAnswers } from "./Answers";
import type { PageProps } from "./pages";
import { Speaker } from "./Speaker";

const letters = ["A", "B", "C"];

/** Something is said, and three answers to it. */
export const ItemTwo = ({ question, replayAudio }: PageProps<"2">) => (
  <View>
    <Speaker size="large" replayAudio={replayAudio} />
    <Text lang="en" style={[themeConfig.questionText, styles.line]}>
      Mark your answer on your answer sheet
    </Text>
    <ButtonAnswers question={question} options={letters} />
  </View>
);

const styles = StyleSheet.create({ line: { paddingBottom: 20, textAlign: "center" } });
