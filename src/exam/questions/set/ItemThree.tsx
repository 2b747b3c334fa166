import { StyleSheet, View } from "react-native";
import type { PageProps } from "../pages";
import { PicturePage } from "../PicturePage";
import { Speaker } from "../Speaker";
import { SubQuestions } from "./SubQuestions";

/** One recording with several questions, and often a picture. */
export function ItemThree({ question, replayAudio }: PageProps<"3" | "4">) {
  const questions = <SubQuestions questions={question.content} part={question.part} />;

  return question.image_url ? (
    <PicturePage picture={question.image_url}>
      <Speaker size="small" replayAudio={replayAudio} />
      {questions}
    </PicturePage>
  ) : (
    <View>
      <Speaker size="large" roomStyle={styles.speaker} replayAudio={replayAudio} />
      {questions}
    </View>
  );
}

const styles = StyleSheet.create({ speaker: { marginTop: 30, marginBottom: 10 } });
