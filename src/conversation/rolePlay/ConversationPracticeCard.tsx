import { useState } from "react";
import { StyleSheet, View } from "react-native";
import type { DialogueLine } from "@/data/client/conversation";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { controlLabels } from "@/shared/voice/controlLabels";
import { SpeakerButton } from "@/shared/voice/SpeakerButton";
import { useSound } from "@/shared/voice/useSound";
import { Icon } from "@/widgets/Icon";
import { Press } from "@/widgets/Press";
import { constant } from "@/widgets/theme";
import { LineFrame } from "../dialogues/LineFrame";
import { plainText } from "../list/plainText";
import { SentenceText } from "../list/SentenceText";

type Props = {
  data: DialogueLine;
  /** The learner speaks it. */
  isMain: boolean;
  /** The line before is by the same character. */
  isContinue: boolean;
  /** The learner's take of it. */
  recordFile?: string;
  /** The role play is playing this line. `hush` ends that. */
  isSpeaking: boolean;
  hush: () => void;
  /** A take runs: nothing may sound into it. */
  isDisabled: boolean;
};

/** A line of the role play. What a partner says is covered, to be understood by ear. */
export function ConversationPracticeCard({
  data,
  isMain,
  isContinue,
  recordFile,
  isSpeaking,
  hush,
  isDisabled,
}: Props) {
  const { langKey, translations } = useTranslate();
  const { play, pause } = controlLabels[langKey];
  const { currentAudioName, togglePlay } = useSound();
  const [isCovered, setIsCovered] = useState(!isMain);
  const isPlayingTake = currentAudioName === "record";
  const name = isCovered ? data.character : plainText(data.sentence);

  const sentence = (
    <SentenceText
      content={data.sentence}
      textColor={isMain ? undefined : constant.WHITE}
      themeColor={isMain ? undefined : constant.LAYER_THREE_BLUE}
    />
  );

  return (
    <LineFrame character={data.character} color={data.color} {...{ isMain, isContinue }}>
      {isMain ? (
        <View style={[styles.bubble, styles.mine]}>
          {sentence}
          <Press
            accessibilityLabel={`${isPlayingTake ? pause : play} ${translations["Conversation.MySentence.Form.Voice"]}`}
            disabled={!recordFile || isDisabled}
            hitSlop={10}
            style={styles.take}
            onPress={() => togglePlay(recordFile, "record")}
          >
            <Icon
              name={isPlayingTake ? "pause" : "play"}
              size={24}
              color={recordFile ? constant.LAYER_ONE_BLUE : constant.LAYER_THREE_GRAY}
            />
          </Press>
        </View>
      ) : (
        <Press
          accessibilityLabel={
            isCovered ? translations["Conversation.SentencePractice.HideText"] : undefined
          }
          style={[styles.bubble, styles.partners]}
          onPress={() => setIsCovered(!isCovered)}
        >
          <View aria-hidden={isCovered}>{sentence}</View>
          {isCovered && (
            <View style={styles.cover}>
              <Icon name="eye-slash" size={25} color={constant.WHITE} />
            </View>
          )}
        </Press>
      )}
      <SpeakerButton
        name={name}
        isSpeaking={isSpeaking || currentAudioName === "audio"}
        disabled={isDisabled}
        onPress={() => (isSpeaking ? hush() : togglePlay(data.audio, "audio"))}
      />
    </LineFrame>
  );
}

const styles = StyleSheet.create({
  bubble: {
    minWidth: 64,
    maxWidth: "100%",
    padding: 12,
    borderRadius: 12,
    overflow: "hidden",
  },
  mine: { gap: 12, backgroundColor: constant.WHITE },
  partners: { backgroundColor: "#5e628f" },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#5e628f",
  },
  take: { alignSelf: "flex-end" },
});
