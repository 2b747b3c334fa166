import { Image, StyleSheet, View } from "react-native";
import type { StyleProp, ViewStyle } from "react-native";
import wordSpeaker from "@/assets/screen/Word/word_icon_speaker.png";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { controlLabels } from "../../voice/controlLabels";
import { useSpeaker } from "../../voice/useSpeaker";
import { NeumorphismImageButton } from "@/widgets/buttons/NeumorphismImageButton";
import { Press } from "@/widgets/Press";
import { Text } from "@/widgets/Text";
import { type } from "@/widgets/theme";

type SpeakerProps = {
  address: string;
  /** What is heard, for those who can't see the text beside it. */
  name?: string;
  picture?: number;
  style?: StyleProp<ViewStyle>;
};

/** Speaks a word or a sentence, in the place of whatever is heard at the time. */
export function Speaker({
  address,
  name = "",
  picture = wordSpeaker,
  style,
}: SpeakerProps) {
  const { langKey } = useTranslate();
  const speak = useSpeaker();

  return (
    <Press
      accessibilityLabel={`${controlLabels[langKey].play} ${name}`.trim()}
      hitSlop={6}
      style={style}
      onPress={() => void speak(address)}
    >
      <Image source={picture} style={styles.speaker} />
    </Press>
  );
}

type Props = {
  /** Tells two pronunciations apart: "US", "UK". */
  sign?: string | null;
  mp3Url: string;
  speakerImageLarge?: number;
};

/** The large speaker of a word. */
export function VoiceAudio({ sign, mp3Url, speakerImageLarge = wordSpeaker }: Props) {
  const { langKey } = useTranslate();
  const speak = useSpeaker();

  return (
    <View style={styles.voice}>
      {sign ? <Text style={type.fs14}>{sign}</Text> : null}
      <NeumorphismImageButton
        accessibilityLabel={`${controlLabels[langKey].play} ${sign ?? ""}`.trim()}
        imgSource={speakerImageLarge}
        width={40}
        height={40}
        neomorphStyle={styles.round}
        onPress={() => void speak(mp3Url)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  speaker: { width: 32, height: 32 },
  voice: { flexDirection: "row", alignItems: "center", gap: 7, marginRight: 30 },
  round: {
    borderRadius: 50,
    shadowOffset: { width: 5, height: 5 },
    shadowOpacity: 0.65,
    shadowRadius: 5,
  },
});
