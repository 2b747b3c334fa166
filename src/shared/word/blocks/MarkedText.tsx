import type { StyleProp, TextStyle } from "react-native";
import { Text } from "@/widgets/Text";
import { StudyText } from "../StudyText";

type Props = {
  text: string;
  /** Of every run between the marks. */
  color: string;
  open?: string;
  close?: string;
  style?: StyleProp<TextStyle>;
};

export const MarkedText = ({ text, color, open = "{", close = "}", style }: Props) => (
  <StudyText style={style}>
    {markedRuns(text, open, close).map((run, index) => (
      // Runs take turns: plain, marked, plain, …
      <Text key={index} style={index % 2 === 1 && { color }}>
        {run}
      </Text>
    ))}
  </StudyText>
);

/** Plain runs stand at even places, marked ones at odd places. An open mark without its end is plain. */
function markedRuns(text: string, open: string, close: string): string[] {
  const runs: string[] = [];
  let from = 0;
  for (;;) {
    const start = text.indexOf(open, from);
    const end = start < 0 ? -1 : text.indexOf(close, start + open.length);
    if (end < 0) return [...runs, text.slice(from)];
    runs.push(text.slice(from, start), text.slice(start + open.length, end));
    from = end + close.length;
  }
}
