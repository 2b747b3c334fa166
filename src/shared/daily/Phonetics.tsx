import { Text } from "@/widgets/Text";
import type { DailyWord } from "./dailyWord";

type Props = {
  word: Pick<DailyWord, "phonetic_kk" | "phonetic_uk">;
  isSmall?: boolean;
};

export function Phonetics({ word: { phonetic_kk, phonetic_uk }, isSmall }: Props) {
  const text = [phonetic_kk, phonetic_uk].filter(Boolean).join(" / ");
  const size = isSmall ? { fontSize: 13 } : { fontSize: 18, lineHeight: 22 };
  return text ? <Text style={[{ color: "#4D4D4D" }, size]}>{text}</Text> : null;
}
