import { StyleSheet, View } from "react-native";
import { TextAnswers } from "./Answers";
import type { PageProps } from "./pages";
import { Speaker } from "./Speaker";

/** A recording, with options to read. */
export const ItemNine = ({ question, replayAudio }: PageProps<"9">) => (
  <View style={styles.page}>
    <Speaker isLarge replayAudio={replayAudio} />
    <TextAnswers question={question} options={question.options} />
  </View>
);

const styles = StyleSheet.create({ page: { gap: 20, paddingVertical: 12 } });
