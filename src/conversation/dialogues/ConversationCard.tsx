import { memo } from "react";
import { StyleSheet, View } from "react-native";
import type { DialogueLine } from "@/data/client/conversation";
import { Text } from "@/widgets/Text";
import { constant, space } from "@/widgets/theme";
import { ItemButtons, useIsSpeaking } from "../list/ItemButtons";
import { SentenceText } from "../list/SentenceText";
import type { ItemProps } from "../list/SpokenList";
import { LineFrame } from "./LineFrame";

type Props = ItemProps<DialogueLine> & {
  /** The line of the main character. It stands on the right, as the learner's own would. */
  isMain: boolean;
  /** The line before is by the same character. */
  isContinue: boolean;
};

/** A line of a dialogue, beside its speaker. */
export const ConversationCard = memo(function ConversationCard({
  isMain,
  isContinue,
  type,
  ...item
}: Props) {
  const { character, color, sentence, translate } = item.data;
  const isSpeaking = useIsSpeaking(item.index);

  return (
    <LineFrame {...{ character, color, isMain, isContinue }}>
      <View style={[styles.bubble, isSpeaking && styles.speaking]}>
        {type !== "translate" && <SentenceText content={sentence} />}
        {type !== "original" && <Text style={styles.meaning}>{translate}</Text>}
      </View>
      <ItemButtons {...item} />
    </LineFrame>
  );
});

const styles = StyleSheet.create({
  bubble: {
    maxWidth: "100%",
    gap: space.sm,
    padding: 12,
    borderWidth: 1,
    borderColor: constant.WHITE,
    borderRadius: 12,
    backgroundColor: constant.WHITE,
  },
  speaking: { borderColor: constant.LAYER_ONE_BLUE },
  meaning: { fontSize: 16, lineHeight: 22, color: constant.LAYER_ONE_GRAY },
});
