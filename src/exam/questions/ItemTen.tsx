import { StyleSheet, View } from "react-native";
import { ButtonAnswers } from "./Answers";
import type { PageProps } from "./pages";
import { QuestionPicture } from "./QuestionPicture";
import { Speaker } from "./Speaker";

const digits = ["1", "2", "3", "4"];

/** A recording, and a picture with four numbers. */
export const ItemTen = ({ question, replayAudio }: PageProps<"10">) => (
  <View style={styles.page}>
    <QuestionPicture uri={question.image_url} />
    <Speaker replayAudio={replayAudio} />
    <ButtonAnswers question={question} options={digits} />
  </View>
);

const styles = StyleSheet.create({ page: { gap: 12, paddingVertical: 12 } });
