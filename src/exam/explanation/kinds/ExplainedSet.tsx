import { StyleSheet, View } from "react-native";
import type { ExamSubQuestion } from "@/data/client/examQuestions";
import { Slides } from "@/widgets/Slides";
import { CodeRow } from "../../questions/set/CodeRow";
import { useSubQuestion } from "../../questions/set/useSubQuestion";
import { ExplanationSingleQuestion } from "../block/ExplanationSingleQuestion";

type Props = { questions?: ExamSubQuestion[]; hasTitle?: boolean };

/** The questions of a page, each with its explanation, one at a time. */
export function ExplainedSet({ questions = [], hasTitle = false }: Props) {
  const { place, show } = useSubQuestion();

  return (
    <View style={styles.set}>
      <CodeRow />
      <Slides place={place} onMove={show}>
        {questions.map((question, index) => (
          <ExplanationSingleQuestion
            key={question.code}
            isOnView={index === place}
            question={question}
            analyze={question.analyze}
            options={question.options}
            hasTitle={hasTitle}
            audio={question.audio_url}
          />
        ))}
      </Slides>
    </View>
  );
}

const styles = StyleSheet.create({ set: { paddingTop: 20 } });
