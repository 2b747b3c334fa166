import { useEffect, useRef, useState } from "react";
import { momentIn, timeUntil } from "@/data/clock";
import { useTranslate } from "@/i18n/LocalizationProvider";

/** Seconds after which another code may be asked for: down to 0, and a last one for that. */
const pause = 60;

/** Between two codes the button that asks for them counts down. */
export function useSmsCountDown() {
  const { translations } = useTranslate();
  const [left, setLeft] = useState<number | null>(null);
  const end = useRef(momentIn(0));

  useEffect(() => {
    if (left === null) return;
    // The app may sleep meanwhile, while the learner reads the message.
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
