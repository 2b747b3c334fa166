/*
 * Shows the widgets of the exams with sample questions, rounds and attempts, and has buttons that
 * lead to whole exam screens. The daily questions get fixed data, while the rounds, the options
 * and the parts each keep their selection in a small component of their own. A press therefore
 * renders just that group again. The kinds of exam come from examParts, so each kind listed there
 * gets its example.
 */
import { useState } from "react";
import { View } from "react-native";
import { goTo } from "@/kit/navigation";
import { languageCodes } from "@/data/languageCodes";
import { ExamDailyMultipleChoice } from "@/exam/daily/ExamDailyMultipleChoice";
import { CircleButton } from "@/exam/questions/CircleButton";
import { ExamButtonGroup } from "@/exam/questions/ExamButtonGroup";
import type { PartChoice } from "@/exam/start/parts/choice";
import { examParts } from "@/exam/start/parts/examParts";
import { SelectExamPart } from "@/exam/start/parts/SelectExamPart";
import { RoundCard } from "@/exam/start/RoundCard";
import { NeumorphismButton } from "@/widgets/buttons/NeumorphismButton";
import { Text } from "@/widgets/Text";
import { type } from "@/widgets/theme";
import { Section } from "./Section";

/**
 * The article and the first option carry inline marks for the widget to handle. The answer is a
 * number here and a letter in the German sample, so both forms pass through the same component.
 */
const japanese = {
  code: "1",
  article: "きのう、《友-とも》だち（　　）《映画-えいが》を《見-み》ました。",
  options: ["《日-に》|{本}", "を", "と", "へ"],
  answer: 3,
};
/**
 * Without options, and shown without a product, this covers the question with its least data.
 */
const german = { code: "2", article: "Guten <Morgen>!", answer: "A" };
const rounds = [
  { name: "第一回", is_tested: true },
  { name: "第二回", is_tested: true },
  { name: "第三回", is_tested: false },
  { name: "第四回", is_tested: false },
];

export const ExamExamples = () => (
  <Section title="Exams" isColumn>
    <NeumorphismButton
      text="ExamThemeScreen"
      width={180}
      height={44}
      onPress={() => goTo("ExamThemeScreen", { title: "日語" })}
    />
    <NeumorphismButton
      text="ExamReviewScreen"
      width={180}
      height={44}
      onPress={() => goTo("ExamReviewScreen")}
    />
    <NeumorphismButton
      text="ExamDownloadScreen"
      width={180}
      height={44}
      onPress={() => goTo("ExamDownloadScreen", { bookTitle: "日檢 N5 模擬試題" })}
    />
    <ExamDailyMultipleChoice
      exam={japanese}
      product={{ id: "XJA01", language_code: languageCodes.LANGUAGE_CODE_JAPAN }}
    />
    <ExamDailyMultipleChoice exam={german} />
    <Rounds />
    <Options />
    {Object.keys(examParts).map((kind) => (
      <Parts key={kind} kind={kind} />
    ))}
  </Section>
);

/**
 * The index serves as the id, and id && 1 turns 0, 1, 2 into 0, 1, 1: the first attempt is not
 * done and the other two are.
 */
const attempts = ["2025-03-01", "2025-02-28", "2025-02-27"].map((created_at, id) => ({
  id,
  chapter: "",
  created_at,
  score: 5,
  total: 10,
  done: id && 1,
}));

/**
 * Rounds are told apart by name, both as keys and for the selection, so the names must be unique.
 * With four rounds, the one at index 3 is the last.
 */
function Rounds() {
  const [selected, setSelected] = useState("第二回");

  return (
    <View>
      {rounds.map((round, index) => (
        <RoundCard
          key={round.name}
          round={round}
          isLast={index === rounds.length - 1}
          records={attempts}
          isCompleted
          selected={round.name === selected}
          setSelectedRound={setSelected}
        />
      ))}
    </View>
  );
}

function Options() {
  // Undefined until the first press, so both groups begin with nothing chosen. They share this
  // value, and a press in one shows in the other.
  const [selected, setSelected] = useState<number>();
  const choose = (_: string, index: number) => setSelected(index);
  // The long option shows how each group copes with text that is much wider than a letter.
  const option = ["A", "B", "going to the station on foot"];

  return (
    <>
      <ExamButtonGroup option={option} selected={selected} onPress={choose} />
      <CircleButton option={option} selected={selected} onPress={choose} />
    </>
  );
}

/**
 * Each kind has its own instance and thus its own choice, so choosing parts of one exam leaves the
 * others alone.
 */
function Parts({ kind }: { kind: string }) {
  const [chosen, setChosen] = useState<PartChoice>([]);

  return (
    <View>
      <Text style={type.fs14B}>{kind}</Text>
      <SelectExamPart type={kind} chosen={chosen} onChoose={setChosen} />
    </View>
  );
}
