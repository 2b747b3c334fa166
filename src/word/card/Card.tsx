import { StyleSheet } from "react-native";
import { languageCodes, languageTags } from "@/data/languageCodes";
import type { CardExam } from "@/data/words/DecoratedWord";
import DeviceDimensions, { useRoomAcross } from "@/widgets/DeviceDimensions";
import { fittingSize } from "@/widgets/fittingSize";
import { JapaneseText } from "@/widgets/markup/JapaneseText";
import { replacePhonetic } from "@/widgets/phonetics/replacePhonetic";
import { Surface } from "@/widgets/Surface";
import { Text } from "@/widgets/Text";
import { Colors, constant } from "@/widgets/theme";

type Props = {
  card: CardExam;
  /** Shows the true meaning. */
  isRevealed: boolean;
  languageCode: number;
};

export const useCardWidth = () => useRoomAcross() * 0.75;
export const cardHeight = Math.min(400, DeviceDimensions.ScreenHeight * 0.56);

/** A word, how it sounds, and a meaning that may be its own. */
export function Card({ card, isRevealed, languageCode }: Props) {
  const { enName, kk } = card;
  const width = useCardWidth();
  const meaning = isRevealed ? card.ans : card.chName;
  const isJapanese = languageCode === languageCodes.LANGUAGE_CODE_JAPAN;
  const wordSizes = enName.length > 12 ? [30, 26, 22, 18, 15] : [42, 36, 30];
  const wordRoom = { width: width - 32, height: 80, hasReadings: isJapanese };
  const wordSize = fittingSize(enName, wordRoom, wordSizes);
  const meaningRoom = { width: width - 64, height: 80 };

  return (
    <Surface style={[styles.card, { width }]}>
      {isJapanese ? (
        <>
          <JapaneseText
            text={enName}
            fontSize={wordSize}
            fontWeight="bold"
            color={constant.LAYER_ONE_GRAY}
            textAlign="center"
          />
          {kk !== "" && (
            <JapaneseText
              text={kk}
              fontSize={18}
              color={constant.LAYER_ONE_GRAY}
              textAlign="center"
            />
          )}
        </>
      ) : (
        <>
          <Text
            lang={languageTags[languageCode]}
            style={[styles.word, { fontSize: wordSize }]}
          >
            {enName}
          </Text>
          {languageCode === languageCodes.LANGUAGE_CODE_ENGLISH &&
            replacePhonetic(kk, undefined, wordRoom.width)}
        </>
      )}
      <Text
        numberOfLines={3}
        style={[
          styles.meaning,
          { fontSize: fittingSize(meaning, meaningRoom, [32, 26, 22, 18]) },
          isRevealed && styles.revealed,
        ]}
      >
        {meaning}
      </Text>
    </Surface>
  );
}

const styles = StyleSheet.create({
  card: {
    height: cardHeight,
    alignItems: "center",
    gap: 16,
    paddingTop: cardHeight * 0.235,
    paddingHorizontal: 16,
    borderRadius: 20,
    backgroundColor: constant.WHITE,
    shadowOpacity: 0.4,
    shadowRadius: 2,
  },
  word: { fontWeight: "bold", textAlign: "center", color: Colors.darkText },
  meaning: {
    marginTop: 8,
    marginHorizontal: 16,
    textAlign: "center",
    color: Colors.darkText,
  },
  revealed: { color: "red" },
});
