import { StyleSheet, View } from "react-native";
import type { ExamPassage } from "@/data/client/examQuestions";
import { ScrollView } from "@/widgets/scrolling";
import { QuestionPicture } from "../../questions/QuestionPicture";
import { Passages } from "../../questions/set/Passages";
import { ExplanationTitle } from "../block/ExplanationTitle";
import { Html } from "../block/Html";
import { DashedLine } from "../block/TwoTexts";
import { ExplainedSet } from "./ExplainedSet";
import type { ExplanationProps } from "./kinds";

/** Passages, each with its translation below, and the questions about them. */
export const ExplanationItemSeven = ({ question }: ExplanationProps<"7">) => (
  <View style={styles.page}>
    <Passages
      passages={question.article}
      title={
        <View style={styles.title}>
          <ExplanationTitle />
        </View>
      }
      drawPage={(passage, place) => (
        <ExplainedPassage passage={passage} explanation={question.analyze?.[place]} />
      )}
    />
    <ExplainedSet questions={question.content} />
  </View>
);

type PassageProps = { passage: ExamPassage; explanation?: ExamPassage };

const ExplainedPassage = ({ passage, explanation }: PassageProps) => (
  <ScrollView nestedScrollEnabled contentContainerStyle={styles.texts}>
    {passage.article ? (
      <>
        <Html html={passage.article} isOriginal />
        {explanation?.article ? (
          <>
            <DashedLine />
            <Html html={explanation.article} />
          </>
        ) : null}
      </>
    ) : (
      [passage.image_url, explanation?.image_url].map((picture, index) =>
        picture ? <QuestionPicture key={index} uri={picture} /> : null,
      )
    )}
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { paddingTop: 12 },
  title: { paddingBottom: 10 },
  texts: { gap: 12, padding: 10 },
});
