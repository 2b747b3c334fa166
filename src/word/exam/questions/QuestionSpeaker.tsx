import { Image } from "react-native";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useQuestionSound } from "@/shared/quiz/useQuestionSound";
import { controlLabels } from "@/shared/voice/controlLabels";
import { Press } from "@/widgets/Press";
import type { WordExamQuestion } from "../state";

type Props = { question: WordExamQuestion; picture: number; size: number };

/** Speaks by itself when its question comes. */
export function QuestionSpeaker({ question, picture, size }: Props) {
  const { langKey } = useTranslate();
  const { isPlaying, play } = useQuestionSound(question, question.mp3_url);

  return (
    <Press
      accessibilityLabel={controlLabels[langKey].play}
      disabled={isPlaying}
      hitSlop={6}
      onPress={play}
    >
      <Image source={picture} style={{ width: size, height: size }} />
    </Press>
  );
}
