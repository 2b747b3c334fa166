/*
 * A plain table, looked up by language first and by action second. `Record` over `LangKey` makes a
 * language without labels a type error, and `Labels` does the same for an action that one language
 * lacks, so a lookup like `controlLabels[langKey].play` needs no fallback.
 */
import type { LangKey } from "@/i18n/languages";

type Labels = {
  play: string;
  pause: string;
  previous: string;
  next: string;
  repeat: string;
  mute: string;
};

/** What a screen reader says for buttons that show a picture only. */
export const controlLabels: Record<LangKey, Labels> = {
  zh_tw: {
    play: "播放",
    pause: "暫停",
    previous: "上一個",
    next: "下一個",
    repeat: "重複次數",
    mute: "靜音",
  },
  zh_cn: {
    play: "播放",
    pause: "暂停",
    previous: "上一个",
    next: "下一个",
    repeat: "重复次数",
    mute: "静音",
  },
  en_us: {
    play: "Play",
    pause: "Pause",
    previous: "Previous",
    next: "Next",
    repeat: "Repeat",
    mute: "Mute",
  },
  ja: {
    play: "再生",
    pause: "一時停止",
    previous: "前へ",
    next: "次へ",
    repeat: "再生回数",
    mute: "ミュート",
  },
  ko: {
    play: "재생",
    pause: "일시정지",
    previous: "이전",
    next: "다음",
    repeat: "반복 횟수",
    mute: "음소거",
  },
  vi: {
    play: "Phát",
    pause: "Tạm dừng",
    previous: "Trước",
    next: "Tiếp",
    repeat: "Số lần lặp",
    mute: "Tắt tiếng",
  },
};
