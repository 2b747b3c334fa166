import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { replaceChangeLineSymbol } from "@/data/textTools";
import { parseRNTextColor } from "@/widgets/markup/parseRNTextColor";
import { Text } from "@/widgets/Text";
import { constant } from "@/widgets/theme";
import { StudyText } from "../StudyText";
import { blockStyles } from "./blockStyles";
import { MarkedText } from "./MarkedText";
import { Speaker } from "./VoiceAudio";

type RowProps = {
  rendition?: string | null;
  mp3Url?: string | null;
  speakerImageLarge?: number;
  hideAudioButton?: boolean;
  /** The sentence, as its language writes it. */
  children: ReactNode;
};

/** An example sentence with its speaker and its translation. */
export const SentenceRow = ({
  rendition,
  mp3Url,
  speakerImageLarge,
  hideAudioButton,
  children,
}: RowProps) => (
  <View style={blockStyles.sentenceRow}>
    {!hideAudioButton && (
      // A sentence without a sound leaves room for a speaker, in line with the sentences around it.
      <View style={styles.speaker}>
        {mp3Url ? <Speaker address={mp3Url} picture={speakerImageLarge} /> : null}
      </View>
    )}
    <View style={styles.texts}>
      {children}
      <Text style={blockStyles.translation}>{rendition}</Text>
    </View>
  </View>
);

type SentenceProps = Omit<RowProps, "children"> & {
  /** With the studied word marked. */
  intiSentence: string;
  textColor?: string;
  textStartSeparator?: string;
  textEndSeparator?: string;
};

export const ShowSentence = ({
  intiSentence,
  textColor = constant.LAYER_TWO_BLUE,
  textStartSeparator,
  textEndSeparator,
  ...row
}: SentenceProps) => (
  <SentenceRow {...row}>
    <MarkedText
      text={replaceChangeLineSymbol(intiSentence, "|")}
      color={textColor}
      open={textStartSeparator}
      close={textEndSeparator}
      style={blockStyles.sentence}
    />
  </SentenceRow>
);

type PhraseProps = {
  phrase: string;
  /** An example, if there is one. */
  intiSentence?: string | null;
  rendition?: string | null;
  audioUrl?: string | null;
  speakerImageLarge?: number;
  phraseColor?: string;
  textStartSeparator?: string;
  textEndSeparator?: string;
};

/** A phrase, and below it an example. */
export const ShowPhrases = ({
  phrase,
  intiSentence,
  rendition,
  audioUrl,
  speakerImageLarge,
  phraseColor = constant.LAYER_TWO_BLUE,
  textStartSeparator = "{",
  textEndSeparator = "}",
}: PhraseProps) => (
  <View style={styles.phrase}>
    <MarkedText
      text={replaceChangeLineSymbol(phrase, "|")}
      color={phraseColor}
      open={textStartSeparator}
      close={textEndSeparator}
      style={blockStyles.sentence}
    />
    {intiSentence ? (
      <View style={styles.example}>
        {audioUrl ? (
          <Speaker
            address={audioUrl}
            picture={speakerImageLarge}
            style={styles.exampleSpeaker}
          />
        ) : null}
        <View style={styles.texts}>
          <StudyText style={blockStyles.sentence}>
            {parseRNTextColor(
              intiSentence,
              phraseColor,
              textStartSeparator,
              textEndSeparator,
            )}
          </StudyText>
          <Text style={blockStyles.translation}>{rendition}</Text>
        </View>
      </View>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  speaker: { width: 32, marginRight: 8 },
  texts: { flex: 1 },
  phrase: { marginTop: 4, marginLeft: 16, marginRight: 8, marginBottom: 8 },
  example: { flexDirection: "row", marginTop: 4 },
  exampleSpeaker: { marginRight: 8 },
});
