import { StyleSheet, View } from "react-native";
import { useAppDispatch, useAppSelector } from "@/kit/store";
import type { RelatedWordEntry, SentenceItem } from "@/data/client/conversation";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { actions as mediaPlayer } from "@/shared/playlist/state";
import { SpeakerButton } from "@/shared/voice/SpeakerButton";
import { Icon } from "@/widgets/Icon";
import { isArrayWithValue } from "@/widgets/isArrayWithValue";
import { Press } from "@/widgets/Press";
import { constant } from "@/widgets/theme";
import { plainText } from "./plainText";

type Props = {
  index: number;
  data: SentenceItem;
  /** Gets the related words of the sentence. */
  onPlusIconPress: (words: RelatedWordEntry[]) => void;
};

/** The buttons below a sentence: one plays it and then the rest of the list, one shows its words. */
export function ItemButtons({ index, data, onPlusIconPress }: Props) {
  const { audio, sentence, wordInfo } = data;
  const dispatch = useAppDispatch();
  const { translations } = useTranslate();
  const isSpeaking = useIsSpeaking(index);
  const name = plainText(sentence);

  const speak = () => {
    if (isSpeaking) return;
    dispatch(mediaPlayer.setAudio(audio));
    dispatch(mediaPlayer.setCurrentAudioIndex(index));
    dispatch(mediaPlayer.setIsPlaying(true));
  };

  return (
    <View style={styles.row}>
      <SpeakerButton name={name} isSpeaking={isSpeaking} onPress={speak} />
      {isArrayWithValue(wordInfo) && (
        <Press
          accessibilityLabel={`${translations["Conversation.RelateWord"]} ${name}`}
          hitSlop={4}
          style={styles.button}
          onPress={() => onPlusIconPress(wordInfo)}
        >
          <Icon name="plus" size={28} color={constant.LAYER_TWO_GRAY} />
        </Press>
      )}
    </View>
  );
}

export const useIsSpeaking = (index: number) =>
  useAppSelector(
    ({ mediaPlayer: { isAudioPlaying, currentAudioIndex } }) =>
      isAudioPlaying && currentAudioIndex === index,
  );

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    justifyContent: "space-between",
    marginHorizontal: -8,
    pointerEvents: "box-none",
  },
  button: { width: 44, height: 40, alignItems: "center", justifyContent: "center" },
});
