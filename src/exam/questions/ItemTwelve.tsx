import { StyleSheet, View } from "react-native";
import { TextAnswers } from "./Answers";
import type { PageProps } from "./pages";
import { QuestionPicture } from "./QuestionPicture";
import { Speaker } from "./Speaker";

/** A picture and a recording, with options to read. */
export const ItemTwelve = ({ question, replayAudio }: PageProps<"12">) => (
  <View style={styles.page}>
    <QuestionPicture uri={question.image_url} />
    <Speaker replayAudio={replayAudio} />
    <TextAnswers question={question} options={question.options} />
  </View>
);

const styles = StyleSheet.create({ page: { gap: 12, paddingVertical: 12 } });
