import { StyleSheet } from "react-native";
import { useRoomAcross } from "@/widgets/DeviceDimensions";
import { Text } from "@/widgets/Text";

type Props = {
  letters: readonly string[];
  isShown: (place: number) => boolean;
  color: string;
  /** Of the word. */
  lang?: string;
};

/** A word with lines for the letters that are still to find. */
export function LetterSlots({ letters, isShown, color, lang }: Props) {
  const slots = letters.map((letter, place) => {
    // Lines break between words only.
    if (!letter.trim()) return "   ";
    return `\u00A0${isShown(place) ? letter : "_"}\u00A0`;
  });
  const words = letters.map((letter) => (letter.trim() ? "_" : " ")).join("");
  const longest = Math.max(...words.split(" ").map((word) => word.length));
  // A word that would get too small to read goes on in the next line.
  const fitting = (useRoomAcross() * 0.95) / longest;
  const fontSize = Math.max(16, Math.min(32, fitting));

  return (
    <Text
      lang={lang}
      style={[
        styles.word,
        { color, fontSize, lineHeight: fontSize * 1.4, letterSpacing: -fontSize / 16 },
      ]}
    >
      {slots.join("")}
    </Text>
  );
}

const styles = StyleSheet.create({
  word: { width: "95%", textAlign: "center" },
});
