import { StyleSheet, View } from "react-native";
import type { PageProps } from "../pages";
import { QuestionPicture } from "../QuestionPicture";
import { Speaker } from "../Speaker";
import { CodeRow } from "./CodeRow";
import { SubQuestions } from "./SubQuestions";

/** One recording with several questions, and often a picture. */
export const ItemThree = ({ question, replayAudio }: PageProps<"3" | "4">) => (
  <View style={styles.page}>
    {question.image_url ? <QuestionPicture uri={question.image_url} /> : null}
    <Speaker isLarge={!question.image_url} replayAudio={replayAudio} />
    <SubQuestions questions={question.content} part={question.part} />
    <View style={styles.codes}>
      <CodeRow questions={question.content} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { gap: 12, paddingVertical: 12 },
  codes: { alignItems: "center", paddingBottom: 20 },
});
