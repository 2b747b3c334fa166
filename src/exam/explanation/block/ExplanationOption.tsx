import { StyleSheet, View } from "react-native";
import { constant } from "@/widgets/theme";
import { ExamText } from "../../ExamText";
import { themeConfig } from "../../themeConfig";
import { getOptionStatus, labelOf } from "./optionStatus";
import type { OptionStatus, OptionType, Verdict } from "./optionStatus";

type Props = {
  options?: readonly string[];
  type: OptionType;
  verdict: Verdict;
  /** Of the options: translated ones have none. */
  languageCode?: number | "";
};

/** The options of a question with their labels, the chosen and the right one marked. */
export const ExplanationOptions = ({ options = [], ...line }: Props) =>
  options.map((option, index) => (
    <ExplanationOption key={index} {...line} option={option} index={index} />
  ));

type LineProps = Omit<Props, "options"> & { option: string; index: number };

function ExplanationOption({ option, index, type, verdict, languageCode }: LineProps) {
  if (!option) return null;
  const look = { ...themeConfig.questionText, ...looks[getOptionStatus(verdict, index)] };

  return (
    <View style={styles.line}>
      <View style={styles.label}>
        <ExamText
          hasReadingRoom
          text={labelOf(index, type)}
          {...{ languageCode, look }}
        />
      </View>
      <View style={styles.option}>
        <ExamText hasReadingRoom text={option} {...{ languageCode, look }} />
      </View>
    </View>
  );
}

const looks = {
  regular: {},
  correct: { fontWeight: "bold", color: constant.LAYER_TWO_BLUE },
  wrong: { fontWeight: "bold" },
  real_answer: { color: "red" },
} as const satisfies Record<OptionStatus, object>;

const styles = StyleSheet.create({
  line: { flexDirection: "row" },
  label: { width: 30 },
  option: { flex: 1 },
});
