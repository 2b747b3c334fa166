import { StyleSheet, View } from "react-native";
import { Text } from "../Text";
import { constant } from "../theme";
import { outlineRows } from "./outlineRows";
import type { OutlineRun } from "./outlineRows";
import { parseRNTextColor } from "./parseRNTextColor";
import { wordsOf } from "./phrases";

type Props = {
  content: string;
  startSeparator: string;
  endSeparator: string;
  /** Of the boxes and of what stands between "{" and "}". */
  color?: string;
  textColor?: string;
  fontSize?: number;
  lineHeight?: number;
};

/** A marked text in native rows, with boxes around what stands between the separators. */
export function GenerateRNOutline({
  content,
  startSeparator,
  endSeparator,
  color = constant.LAYER_TWO_BLUE,
  textColor = "#1A1A1A",
  fontSize = 16,
  lineHeight = 20,
}: Props) {
  return (
    <View style={styles.rows}>
      {outlineRows(content, startSeparator, endSeparator).map((row, index) => (
        <View key={index} style={styles.row}>
          {row.flatMap(flowing).map(({ kind, text }, position) =>
            kind === "box" ? (
              <Text key={position} style={[styles.box, { color, borderColor: color }]}>
                {text}
              </Text>
            ) : (
              <Text
                key={position}
                style={[styles.text, { color: textColor, fontSize, lineHeight }]}
              >
                {parseRNTextColor(text, color, "{", "}")}
              </Text>
            ),
          )}
        </View>
      ))}
    </View>
  );
}

/** Beside a box, words go to the next line one by one and not all together. */
const flowing = (run: OutlineRun, _at: number, row: OutlineRun[]): OutlineRun[] =>
  run.kind === "box" || row.length === 1 || run.text.includes("{")
    ? [run]
    : wordsOf(run.text).map((text) => ({ kind: "text", text }));

const styles = StyleSheet.create({
  rows: { width: "92%", gap: 8 },
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "baseline",
    marginHorizontal: 6,
  },
  text: { flexShrink: 1 },
  box: {
    minWidth: 28,
    padding: 2,
    borderWidth: 1,
    marginHorizontal: 4,
    fontSize: 16,
    textAlign: "center",
  },
});
