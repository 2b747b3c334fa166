import { StyleSheet, View } from "react-native";
import { ButtonAnswers } from "./Answers";
import type { PageProps } from "./pages";
import { QuestionPicture } from "./QuestionPicture";
import { Speaker } from "./Speaker";

const letters = ["A", "B", "C", "D"];

/** Four statements about a picture are heard. One is true. */
export const ItemOne = ({ question, replayAudio }: PageProps<"1">) => (
  <View style={styles.page}>
    <QuestionPicture uri={question.image_url} />
    <Speaker replayAudio={replayAudio} />
    <ButtonAnswers question={question} options={letters} />
  </View>
);

const styles = StyleSheet.create({ page: { gap: 12, paddingVertical: 12 } });
