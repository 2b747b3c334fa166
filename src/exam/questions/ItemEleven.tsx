import { StyleSheet, View } from "react-native";
import { TextAnswers } from "./Answers";
import type { PageProps } from "./pages";
import { QuestionPicture } from "./QuestionPicture";

/** A picture to be read, with options. */
export const ItemEleven = ({ question }: PageProps<"11">) => (
  <View style={styles.page}>
    <QuestionPicture uri={question.image_url} />
    <TextAnswers question={question} options={question.options} />
  </View>
);

const styles = StyleSheet.create({ page: { gap: 24, paddingVertical: 12 } });
