import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useReducedMotion } from "react-native-reanimated";
import { usePage } from "@/kit/page";
import { useAppSelector } from "@/kit/store";
import { useParams } from "@/kit/useParams";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { Cover } from "@/platform/cover";
import { Header } from "@/widgets/headers/Header";
import { ScrollView } from "@/widgets/scrolling";
import { constant, space } from "@/widgets/theme";
import { openDialogue } from "../list/state";
import { ControlRow, RecordButton, StepButton } from "../practice/ControlRow";
import { useTake } from "../practice/useTake";
import { ConversationPracticeCard } from "./ConversationPracticeCard";
import { useRolePlay } from "./useRolePlay";

/** The learner speaks the lines of one character. */
export function ConversationPracticeScreen() {
  const { goBack } = usePage();
  const { name } = useParams<"ConversationPractice">().character;
  const { translations } = useTranslate();
  const dialogue = useAppSelector(openDialogue.read).data;
  // Kept from the start: the list below may load the dialogue again meanwhile.
  const [lines] = useState(dialogue?.conversationData ?? []);
  const { place, isSpeaking, begin, goOn, hush } = useRolePlay(lines, name);
  const { record, stop, isRecording, isBusy } = useTake();
  /** The learner's takes, by the place of their line. */
  const [takes, setTakes] = useState<Record<number, string>>({});
  const [isRestarting, setIsRestarting] = useState(false);
  const list = useRef<ScrollView>(null);
  const isStill = useReducedMotion();

  const isMyTurn = lines[place]?.character === name;
  const isOver = place >= lines.length - 1;
  const isReady = !isBusy && !isRestarting && (!isMyTurn || place in takes);

  useEffect(() => {
    const showLast = () => list.current?.scrollToEnd({ animated: !isStill });
    const timer = setTimeout(showLast, 500);
    return () => clearTimeout(timer);
  }, [place, isStill]);

  useEffect(() => {
    if (!isRestarting) return;
    const timer = setTimeout(() => {
      setIsRestarting(false);
      begin();
    }, 1000);
    return () => clearTimeout(timer);
  }, [begin, isRestarting]);

  const toggleRecord = () => {
    if (isRecording) return stop();
    if (isBusy) return;
    return record(`conversationPracticeRecord_${place}`, (file) =>
      setTakes((known) => ({ ...known, [place]: file })),
    );
  };
  const retry = () => {
    hush();
    setTakes({});
    setIsRestarting(true);
  };

  return (
    <View style={styles.page}>
      <Header
        themeColor={constant.THEME_COLOR}
        title={translations["Conversation.ConversationList.Title"]}
      />
      <ScrollView ref={list} style={styles.page} contentContainerStyle={styles.lines}>
        {!isRestarting &&
          lines
            .slice(0, place + 1)
            .map((line, index) => (
              <ConversationPracticeCard
                key={index}
                data={line}
                isMain={line.character === name}
                isContinue={line.character === lines[index - 1]?.character}
                recordFile={takes[index]}
                isSpeaking={isSpeaking && index === place}
                hush={hush}
                isDisabled={isBusy}
              />
            ))}
      </ScrollView>
      <ControlRow
        left={
          isOver && (
            <StepButton
              text={translations["Conversation.SentencePractice.Retry"]}
              isEnabled={isReady}
              paleColor={constant.LAYER_THREE_BLUE}
              onPress={retry}
            />
          )
        }
        right={
          isOver ? (
            <Cover>
              <StepButton
                text={translations["Conversation.ConversationPractice.End"]}
                isEnabled={isReady}
                isDark
                paleColor={constant.LAYER_THREE_BLUE}
                onPress={() => goBack()}
              />
            </Cover>
          ) : (
            <StepButton
              text={translations["Conversation.SentencePractice.NextStep"]}
              isEnabled={isReady && !isSpeaking}
              isDark={false}
              paleColor={constant.LAYER_THREE_BLUE}
              onPress={goOn}
            />
          )
        }
      >
        <RecordButton
          isRecording={isRecording}
          isReady={isMyTurn}
          disabled={!isMyTurn || isRestarting}
          onPress={() => void toggleRecord()}
        />
      </ControlRow>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: constant.BACKGROUND_COLOR },
  lines: { gap: space.xs, paddingTop: space.page },
});
