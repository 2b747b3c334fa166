import { useState } from "react";
import { StyleSheet } from "react-native";
import type { SentenceItem } from "@/data/client/conversation";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useRoomAcross } from "@/widgets/DeviceDimensions";
import { Icon } from "@/widgets/Icon";
import { Press } from "@/widgets/Press";
import { Text } from "@/widgets/Text";
import { constant, space } from "@/widgets/theme";
import { SentenceText } from "../list/SentenceText";

type Props = { sentence: SentenceItem; startsCovered: boolean };

/** A sentence with its meaning. One to be said by heart is covered; a press lifts the cover, and lays it back. */
export function PracticeText({ sentence, startsCovered }: Props) {
  const { translations } = useTranslate();
  const [isCovered, setIsCovered] = useState(startsCovered);
  // On narrow screens, large letters would leave each word a line of its own.
  const scale = Math.min(1, useRoomAcross() / 390);
  const cover = translations["Conversation.SentencePractice.HideText"];

  if (isCovered) {
    return (
      <Press
        accessibilityLabel={cover}
        aria-pressed
        style={styles.cover}
        onPress={() => setIsCovered(false)}
      >
        <Icon name="eye-slash" size={25} color={constant.WHITE} />
      </Press>
    );
  }
  return (
    <Press
      disabled={!startsCovered}
      style={styles.text}
      onPress={() => setIsCovered(true)}
    >
      <SentenceText
        content={sentence.sentence}
        fontSize={28 * scale}
        lineHeight={36 * scale}
        textAlign="center"
      />
      <Text style={styles.meaning}>{sentence.translate}</Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  cover: {
    height: 60,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 8,
    backgroundColor: "#5e628f",
  },
  text: { gap: space.md },
  meaning: {
    fontSize: 18,
    fontWeight: "300",
    lineHeight: 22,
    textAlign: "center",
    color: constant.LAYER_ONE_GRAY,
  },
});
