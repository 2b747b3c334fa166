import { useEffect, useRef, useState } from "react";
import { momentIn, timeUntil } from "@/data/clock";
import { useTranslate } from "@/i18n/LocalizationProvider";

/**
 * Seconds until the next code can be asked for. They are counted down to 0, which shows for a
 * second, too.
 */
const pause = 60;

/** Between two codes the button that asks for them counts down. */
export function useSmsCountDown() {
  const { translations } = useTranslate();
  const [left, setLeft] = useState<number | null>(null);
  const end = useRef(momentIn(0));

  useEffect(() => {
    if (left === null) return;
    // Reckoned by the clock: the app may have slept while the learner read the message.
    const timer = setTimeout(() => {
      const seconds = Math.round(timeUntil(end.current) / 1000) - 1;
      setLeft(seconds < 0 ? null : seconds);
    }, 1000);
    return () => clearTimeout(timer);
  }, [left]);

  return {
    canSend: left === null,
    sendLabel: left === null ? translations["Login.Member.SendCode"] : String(left),
    smsCountDownTimer: () => {
      end.current = momentIn((pause + 1) * 1000);
      setLeft(pause);
    },
  };
}
