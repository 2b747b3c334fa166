import { memo } from "react";
import { StyleSheet, View } from "react-native";
import type { StyleProp, TextStyle, ViewStyle } from "react-native";
import { japaneseFont, Text } from "../Text";
import { constant } from "../theme";
import { markedLines } from "./markedLines";
import type { Run } from "./markedLines";
import { phrases } from "./phrases";
import type { Word } from "./phrases";

type Look = {
  fontSize?: number;
  color?: string;
  /** Of highlighted and of boxed words. */
  themeColor?: string;
  fontWeight?: TextStyle["fontWeight"];
  textAlign?: "left" | "center" | "right";
  /** From one line to the next, with the readings. */
  lineHeight?: number;
};

type Props = Look & {
  /** In the marks of `markedLines`. */
  text: string;
  /**
   * Leaves room for readings even where there are none, so that the text stands on one line with
   * another beside it.
   */
  hasReadingRoom?: boolean;
  style?: StyleProp<ViewStyle>;
};

/**
 * A Japanese text with readings above its words. It takes no presses: they reach the button or row
 * around it. Screen readers get it as one text, without the readings. Lists hold hundreds of these
 * texts, so each is drawn again only when it changes.
 */
export const JapaneseText = memo(function JapaneseText({
  text,
  hasReadingRoom,
  style,
  ...look
}: Props) {
  const lines = markedLines(text);
  const language = languageOf(lines);
  const styles = stylesOf(look);

  if (!hasReadingRoom && !lines.some(needsPhrases)) {
    const runs = lines.flatMap((line, at) => (at ? [{ text: "\n" }, ...line] : line));
    return (
      <View {...language} style={style}>
        <PlainLine runs={runs} styles={styles} />
      </View>
    );
  }
  return (
    <View {...language} style={style}>
      <View aria-hidden>
        {lines.map((line, index) =>
          hasReadingRoom || needsPhrases(line) ? (
            <View key={index} style={styles.line}>
              {phrases(line).map((phrase, place) => (
                <Phrase
                  key={place}
                  runs={phrase}
                  styles={styles}
                  isLow={hasReadingRoom || line.some((run) => run.reading)}
                />
              ))}
            </View>
          ) : (
            <PlainLine key={index} runs={line} styles={styles} />
          ),
        )}
      </View>
      <Text {...language} style={fixed.spoken}>
        {lines.map(spoken).join("\n")}
      </Text>
    </View>
  );
});

type LineProps = { runs: readonly Word[]; styles: Styles };

const PlainLine = ({ runs, styles }: LineProps) => (
  <Text style={styles.plain}>
    {runs.map((run, index) =>
      hasLook(run) ? (
        <Text key={index} style={lookOf(run, styles)}>
          {shown(run)}
        </Text>
      ) : (
        run.text
      ),
    )}
  </Text>
);

type PhraseProps = LineProps & {
  /** The line has readings: words without one stand lower. */
  isLow: boolean;
};

/** Words that stay together, in a box of their own or not. */
function Phrase({ runs, styles, ...line }: PhraseProps) {
  const isBoxed = runs[0].box !== undefined;
  const hasReading = runs.some((run) => run.reading);
  const isLow = line.isLow && !hasReading && !runs.some((run) => run.isTitle);
  if (runs.length === 1 && !hasReading && !isBoxed) {
    return <Plain run={runs[0]} styles={styles} isLow={isLow} />;
  }
  return (
    <View style={[fixed.phrase, isBoxed && styles.box, isLow && styles.belowReadings]}>
      {runs.map((run, index) =>
        run.reading ? (
          <View key={index} style={fixed.ruby}>
            <Text
              style={[
                styles.reading,
                run.isKey && styles.key,
                run.hasRoom && styles.overhanging,
              ]}
            >
              {run.reading}
            </Text>
            <Plain run={run} styles={styles} />
          </View>
        ) : (
          <Plain key={index} run={run} styles={styles} />
        ),
      )}
    </View>
  );
}

type PlainProps = { run: Run; styles: Styles; isLow?: boolean };

const Plain = ({ run, styles, isLow }: PlainProps) => (
  <Text style={[styles.word, isLow && styles.belowReadings, lookOf(run, styles)]}>
    {shown(run)}
  </Text>
);

/**
 * Japanese gives Chinese letters other shapes and sounds, so the text has to name its language.
 * Explanations in Chinese, and sentences in other languages, come in the same marks. A text counts
 * as Chinese when it has more Chinese letters without a reading than kana.
 */
const languageOf = (lines: readonly Run[][]) => {
  const runs = lines.flat();
  const text = runs.map((run) => (run.reading ? "" : run.text)).join("");
  const count = (letters: RegExp) => text.match(letters)?.length ?? 0;
  const [chinese, kana] = [count(/[\u3400-\u9fff]/g), count(/[ぁ-ヺ]/g)];
  const isJapanese = chinese <= kana && (kana > 0 || runs.some((run) => run.reading));
  const lang = isJapanese ? "ja" : count(/[가-힣]/g) > 0 ? "ko" : null;
  return lang && { lang, accessibilityLanguage: lang };
};

const needsPhrases = (line: readonly Run[]) =>
  line.some((run) => run.reading || run.box !== undefined);

const shown = ({ text, isTitle }: Run) => (isTitle ? `— ${text} —\u00A0` : text);

const spoken = (line: readonly Run[]) =>
  line.map(({ text, box }) => (box === undefined ? text : ` ${text} `)).join("");

const hasLook = (run: Run) => run.isKey || run.isUnderlined || run.isTitle;

const lookOf = (run: Run, styles: Styles) => [
  (run.isKey || run.box !== undefined) && styles.key,
  run.isUnderlined && fixed.underlined,
  run.isTitle && fixed.title,
];

type Styles = ReturnType<typeof stylesOf>;

function stylesOf({
  fontSize = 16,
  color = "#1A1A1A",
  themeColor = constant.LAYER_TWO_BLUE,
  fontWeight,
  textAlign = "left",
  lineHeight,
}: Look) {
  // Half as large as the text, but legible.
  const readingSize = Math.max(fontSize / 2, Math.min(10, fontSize * 0.65));
  const readingHeight = Math.round(readingSize * 1.1);
  const wordHeight = lineHeight
    ? Math.max(lineHeight - readingHeight, fontSize * 1.2)
    : Math.round(fontSize * 1.35);
  const word = { ...japaneseFont, fontSize, color, fontWeight };
  return {
    plain: { ...word, textAlign, lineHeight: lineHeight ?? Math.round(fontSize * 1.4) },
    word: { ...word, lineHeight: wordHeight },
    reading: { ...japaneseFont, fontSize: readingSize, lineHeight: readingHeight, color },
    overhanging: { marginHorizontal: -readingSize / 2 },
    belowReadings: { marginTop: readingHeight },
    key: { color: themeColor },
    box: { ...fixed.box, borderColor: themeColor },
    line: { ...fixed.line, justifyContent: sides[textAlign] },
  };
}

const sides = { left: "flex-start", center: "center", right: "flex-end" } as const;

const fixed = StyleSheet.create({
  line: { flexDirection: "row", flexWrap: "wrap", alignItems: "flex-end" },
  phrase: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "flex-end",
    maxWidth: "100%",
  },
  box: {
    marginHorizontal: 2,
    // The border lies around the line's height, not in it.
    marginVertical: -1,
    paddingHorizontal: 3,
    borderWidth: 1,
  },
  ruby: { alignItems: "center" },
  underlined: { textDecorationLine: "underline" },
  title: {
    fontSize: 20,
    fontWeight: "bold",
    lineHeight: 32,
    // Its letters stand on the line of the words beside it.
    marginBottom: -4,
    color: constant.GRAY_TEXT,
  },
  spoken: {
    ...StyleSheet.absoluteFill,
    color: "transparent",
    overflow: "hidden",
    userSelect: "none",
  },
});
