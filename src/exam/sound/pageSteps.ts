import type { ExamQuestion } from "@/data/client/examQuestions";
import type { Step } from "@/shared/voice/types";

/** Seconds between the sounds of a page and, in a test, before the next page. */
const usualPeriod = 5;

/** What a page says by itself: its recording, then the sounds of its first three questions. */
export function pageSteps(question: ExamQuestion, isTest: boolean): Step[] {
  const { audio_url, period } = question;
  if (!audio_url) return [];

  const wait = { wait: (period || usualPeriod) * 1000 };
  const tracks =
    question.type === "3" || question.type === "4" ? question.content.slice(0, 3) : [];
  return [
    { sound: audio_url },
    ...tracks.flatMap((track, index): Step[] => {
      const sound = { sound: track.audio_url ?? null, mayFail: true };
      return index ? [wait, sound] : [sound];
    }),
    ...(isTest ? [wait] : []),
  ];
}
