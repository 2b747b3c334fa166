import { StyleSheet, View } from "react-native";
import type { JapaneseRelation, JapaneseWord } from "@/data/words/DecoratedWord";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { JapaneseText } from "@/widgets/markup/JapaneseText";
import { constant } from "@/widgets/theme";
import { Badge } from "./Badge";
import { Card } from "./Card";
import { SentenceRow } from "./ShowSentence";

type SentenceProps = {
  originalSentence: string;
  translateSentence?: string | null;
  audioUrl?: string | null;
  speakerImageLarge?: number;
  textColor?: string;
  hideAudioButton?: boolean;
};

export const ShowJPSentence = ({
  originalSentence,
  translateSentence,
  audioUrl,
  textColor,
  ...row
}: SentenceProps) => (
  <SentenceRow {...row} rendition={translateSentence} mp3Url={audioUrl}>
    <JapaneseText text={originalSentence} themeColor={textColor} />
  </SentenceRow>
);

type BlockProps = {
  title: string;
  content: string;
  titleColor?: string;
  textColor?: string;
};

/** A card with a title and a text. */
export const NormalBlockJP = ({ title, content, titleColor, textColor }: BlockProps) => (
  <Card title={title} titleColor={titleColor}>
    <JapaneseText
      text={content}
      themeColor={textColor}
      lineHeight={32}
      style={styles.content}
    />
  </Card>
);

type Labels = readonly (string | null)[];

const boxes = (labels: Labels | null) =>
  (labels ?? []).map((label) => (label ? `<${label}>` : "")).join("");

type FocusProps = {
  japanese: string;
  /** What it means, and its parts of speech with that meaning. */
  chinese1: string | null;
  pos1: Labels | null;
  chinese2: string | null;
  pos2: Labels | null;
  color?: string;
};

/** An expression worth knowing. A second meaning stands below the first. */
export function FocusBlockJP({
  japanese,
  chinese1,
  pos1,
  chinese2,
  pos2,
  color,
}: FocusProps) {
  const first = `${boxes(pos1)} ${chinese1 ?? ""}`;
  if (!boxes(pos2)) {
    const text = `${japanese} ${first}`;
    return <JapaneseText text={text} themeColor={color} style={styles.focus} />;
  }
  const meanings = [first, `${boxes(pos2)} ${chinese2 ?? ""}`];
  return (
    <View style={[styles.focus, styles.twofold]}>
      <JapaneseText
        text={japanese}
        themeColor={color}
        hasReadingRoom
        style={styles.expression}
      />
      <View style={styles.meanings}>
        {meanings.map((text, index) => (
          <JapaneseText key={index} text={text} themeColor={color} hasReadingRoom />
        ))}
      </View>
    </View>
  );
}

type OtherWordsProps = {
  sign?: string | null;
  content: readonly (Pick<JapaneseRelation, "japanese"> & Partial<JapaneseRelation>)[];
  color?: string;
};

/** Related words, with their parts of speech and their meanings. */
export const OtherJPWords = ({
  sign,
  content,
  color = constant.LAYER_TWO_BLUE,
}: OtherWordsProps) => (
  <View style={styles.row}>
    {sign ? (
      <View style={styles.badge}>
        <Badge sign={sign} color={color} />
      </View>
    ) : null}
    <View style={styles.words}>
      {content.map(({ japanese, pos = [], chinese }, index) => (
        <JapaneseText
          key={index}
          text={`${japanese} ${boxes(pos)} ${chinese ?? ""}`.trim()}
          themeColor={color}
          hasReadingRoom
        />
      ))}
    </View>
  </View>
);

type VerbProps = { verb: string; sign: string; color?: string };

const VerbConjLineJP = ({ verb, sign, color }: VerbProps) => (
  <OtherJPWords sign={sign} content={[{ japanese: verb }]} color={color} />
);

type VerbsProps = { word: JapaneseWord; titleColor?: string; textColor?: string };

/** The forms of a verb; nothing for other words. */
export function VerbConjBlockJP({ word, titleColor, textColor }: VerbsProps) {
  const { translations } = useTranslate();
  const forms = [
    ["て", word.verb_conjugation_te_form],
    ["た", word.verb_conjugation_ta_form],
    ["否", word.verb_conjugation_fou_form],
    ["可", word.verb_conjugation_ke_form],
    ["意", word.verb_conjugation_yi_form],
    ["條", word.verb_conjugation_taio_form],
    ["受", word.verb_conjugation_shou_form],
    ["使", word.verb_conjugation_shi_form],
    ["使受", word.verb_conjugation_shishou_form],
  ] as const;
  if (!forms.some(([, verb]) => verb)) return null;

  return (
    <Card
      title={translations["Word.WordsDetailScreen.VerbConjBlock"]}
      titleColor={titleColor}
    >
      {forms.map(([sign, verb]) =>
        verb ? (
          <VerbConjLineJP key={sign} sign={sign} verb={verb} color={textColor} />
        ) : null,
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  content: { marginHorizontal: 14, marginBottom: 8 },
  focus: { marginTop: 4, marginLeft: 24, marginRight: 8, marginBottom: 8 },
  twofold: { flexDirection: "row", gap: 4 },
  expression: { maxWidth: "60%" },
  meanings: { flex: 1, gap: 4 },
  row: { flexDirection: "row", marginHorizontal: 8, marginBottom: 8 },
  /** Beside the words, not beside their readings. As wide as the widest sign of a verb form. */
  badge: { alignItems: "flex-start", minWidth: 36, marginTop: 11 },
  words: { flex: 1, gap: 8, marginLeft: 4 },
});
