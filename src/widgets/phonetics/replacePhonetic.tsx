import { StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { lettersOf } from "@/data/textTools";
import { Text } from "../Text";
import DeviceDimensions from "../DeviceDimensions";
import { constant, space } from "../theme";
import table from "./kkGlyphs.json";

/** Outlines of phonetic signs in boxes 70 high. `npm run pictures` draws them. */
const kkGlyphs: Record<string, { width: number; path: string } | undefined> = table;
const height = 70;
/** How far a sign may reach over its neighbours. */
const overhang = 12;

const pageWidth = DeviceDimensions.ScreenWidth - 2 * space.page;

/**
 * A phonetic transcription in print, whatever fonts the phone has. A sign without an outline shows
 * as text. A screen reader gets the whole as text. One word is one drawing, which can't go on in the
 * next line: what is wider than the room gets smaller.
 */
export function replacePhonetic(text: string, usualScale = 0.33, room = pageWidth) {
  const words = text.split(" ").map(runsOf);
  const scale = Math.min(usualScale, room / Math.max(...words.map(widthOf)));

  return (
    <View>
      <View aria-hidden style={[styles.words, { columnGap: 20 * scale }]}>
        {words.map((runs, index) => (
          <View key={index} style={styles.word}>
            {runs.map((run, place) =>
              "sign" in run ? (
                <Text key={place} style={styles.sign}>
                  {run.sign}
                </Text>
              ) : (
                <GlyphRun key={place} {...run} scale={scale} />
              ),
            )}
          </View>
        ))}
      </View>
      <Text numberOfLines={1} style={styles.read}>
        {text}
      </Text>
    </View>
  );
}

/** The same as plain text, for transcriptions that are written with other signs. */
export const replacePhoneticOrigin = (text: string, scale = 0.33) => (
  <Text style={[styles.plain, scale < 0.33 && styles.plainSmall]}>{text}</Text>
);

type GlyphRun = { width: number; glyphs: { x: number; path: string }[] };

/** Signs side by side make one drawing. */
function runsOf(word: string): (GlyphRun | { sign: string })[] {
  const runs: (GlyphRun | { sign: string })[] = [];
  for (const sign of lettersOf(word)) {
    const glyph = kkGlyphs[sign];
    const last = runs.at(-1);
    if (!glyph) {
      runs.push({ sign });
    } else if (last && "glyphs" in last) {
      last.glyphs.push({ x: last.width, path: glyph.path });
      last.width += glyph.width;
    } else {
      runs.push({ width: glyph.width, glyphs: [{ x: 0, path: glyph.path }] });
    }
  }
  return runs;
}

/** Of a word, in the units of the drawings. Signs as text hardly count. */
const widthOf = (runs: ReturnType<typeof runsOf>) =>
  runs.reduce((width, run) => width + ("sign" in run ? 0 : run.width), 1);

const GlyphRun = ({ width, glyphs, scale }: GlyphRun & { scale: number }) => (
  <View style={{ marginHorizontal: -overhang * scale }}>
    <Svg
      width={(width + 2 * overhang) * scale}
      height={height * scale}
      viewBox={`${-overhang} 0 ${width + 2 * overhang} ${height}`}
    >
      {glyphs.map(({ x, path }) => (
        <Path
          key={x}
          d={path}
          transform={`translate(${x} 0)`}
          fill={constant.LAYER_ONE_GRAY}
        />
      ))}
    </Svg>
  </View>
);

const plainColor = { color: constant.LAYER_ONE_GRAY };

const styles = StyleSheet.create({
  words: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center" },
  word: { flexDirection: "row", alignItems: "flex-end" },
  sign: { ...plainColor, alignSelf: "center", fontSize: 18 },
  read: { ...StyleSheet.absoluteFill, color: "transparent" },
  plain: { ...plainColor, alignSelf: "center", fontSize: 18, lineHeight: 22 },
  /** Phones cut letters that are higher than their line. */
  plainSmall: { fontSize: 13, lineHeight: 16, marginVertical: -1 },
});
