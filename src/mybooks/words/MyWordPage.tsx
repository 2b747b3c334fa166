import { StyleSheet, View } from "react-native";
import speaker from "@/assets/screen/Word/word_icon_speaker.png";
import { languageNames, languageTagOf } from "@/data/languageCodes";
import type { MyWordRow } from "@/data/ownBooks/myWords";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { attempt } from "@/kit/failure";
import { controlLabels } from "@/shared/voice/controlLabels";
import { SoundWaves } from "@/shared/voice/SoundWaves";
import { Badge } from "@/shared/word/blocks/Badge";
import { Card } from "@/shared/word/blocks/Card";
import { NeumorphismImageButton } from "@/widgets/buttons/NeumorphismImageButton";
import { Text } from "@/widgets/Text";
import { Colors, constant, type } from "@/widgets/theme";
import { useRecording } from "../shelf/useRecording";

type Props = { word: MyWordRow; language: string };

const relations = [
  { key: "synonyms", title: "同義字", sign: "同" },
  { key: "antonym", title: "反義字", sign: "反" },
  { key: "derivatives", title: "衍生字", sign: "衍" },
] as const;

/** All that the learner has written down of a word. */
export function MyWordPage({ word, language }: Props) {
  const lang = languageTagOf(language);
  const related = relations.filter(({ key }) => word[key]);

  return (
    <>
      <Text lang={lang} accessibilityRole="header" style={styles.word}>
        {word.enTitle}
      </Text>
      <View style={styles.line}>
        {boxedTypes(word.type, language)?.map((part, index) => (
          <Text key={index} lang={lang} style={styles.box}>
            {part}
          </Text>
        )) ?? <Text style={styles.text}>{word.type}</Text>}
        {word.accent && <Text style={styles.box}>{word.accent}</Text>}
        <Text style={[styles.text, styles.meaning]}>{word.chTitle}</Text>
      </View>
      {word.voice && word.enableField?.includes("voice") && (
        <Recording voice={word.voice} />
      )}
      <TextCard title="例句" text={word.example} lang={lang} />
      <TextCard title="片語" text={word.phrase} lang={lang} />
      {related.length > 0 && (
        <Card title={related.map(({ title }) => title).join("、")}>
          {related.map(({ key, sign }) => (
            <View key={key} style={styles.related}>
              <Badge sign={sign} color={constant.THEME_COLOR} />
              <Text lang={lang} style={[styles.text, styles.whole]}>
                {word[key]}
              </Text>
            </View>
          ))}
        </Card>
      )}
      <TextCard title="筆記" text={word.memo} />
    </>
  );
}

function Recording({ voice }: { voice: string }) {
  const { langKey } = useTranslate();
  const { isPlaying, toggle } = useRecording(voice);

  return (
    <View style={styles.recording}>
      <Text style={styles.text}>音檔</Text>
      <View style={styles.speaker}>
        {isPlaying && <SoundWaves size={36} />}
        <NeumorphismImageButton
          accessibilityLabel={`${controlLabels[langKey][isPlaying ? "pause" : "play"]} 音檔`}
          imgSource={speaker}
          width={36}
          height={36}
          neomorphStyle={styles.round}
          onPress={() => attempt(toggle())}
        />
      </View>
    </View>
  );
}

/** Japanese parts of speech say two things, each in its box. */
function boxedTypes(types: string, language: string): string[] | null {
  if (!types) return [];
  if (language === languageNames[6]) return types.split(" ");
  return language === languageNames[7] ? [types] : null;
}

type TextCardProps = { title: string; text: string | null; lang?: string };

const TextCard = ({ title, text, lang }: TextCardProps) =>
  text ? (
    <Card title={title}>
      <Text lang={lang} style={[styles.text, styles.block]}>
        {text}
      </Text>
    </Card>
  ) : null;

const styles = StyleSheet.create({
  word: { fontSize: 32, lineHeight: 44, color: constant.THEME_COLOR },
  line: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "baseline",
    gap: 8,
    marginVertical: 8,
  },
  box: {
    ...type.fs14,
    lineHeight: 20,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderColor: constant.THEME_COLOR,
    borderRadius: 4,
    color: constant.THEME_COLOR,
  },
  recording: { flexDirection: "row", alignItems: "center", gap: 12, marginBottom: 12 },
  speaker: { alignItems: "center", justifyContent: "center" },
  round: { borderRadius: 18 },
  text: { ...type.fs18, lineHeight: 25, color: Colors.darkText },
  meaning: { flexShrink: 1 },
  block: { marginHorizontal: 8, marginBottom: 8 },
  related: {
    flexDirection: "row",
    alignItems: "baseline",
    gap: 8,
    marginHorizontal: 8,
    marginBottom: 8,
  },
  whole: { flex: 1 },
});
