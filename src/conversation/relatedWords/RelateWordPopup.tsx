import { useState } from "react";
import { StyleSheet, View } from "react-native";
import type { RelatedWordEntry } from "@/data/client/conversation";
import { _filterJpWord } from "@/data/textTools";
import type { DecoratedWord } from "@/data/words/DecoratedWord";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { WordDetailModal } from "@/shared/word/popup/WordDetailModal";
import DeviceDimensions from "@/widgets/DeviceDimensions";
import { Press } from "@/widgets/Press";
import { ScrollView } from "@/widgets/scrolling";
import { Text } from "@/widgets/Text";
import { Colors, constant, space, type } from "@/widgets/theme";
import { TitledSheet } from "../TitledSheet";
import { relatedWord } from "./relatedWord";
import { RoundIconButton } from "./RoundIconButton";

type Props = { open: boolean; onClose: () => void; data: RelatedWordEntry[] };

/** The words of a sentence that stand in a word book. */
export function RelateWordPopup({ open, onClose, data }: Props) {
  const { translations } = useTranslate();
  const [told, setTold] = useState<DecoratedWord | null>(null);

  return (
    <TitledSheet
      isOpen={open}
      onClose={onClose}
      title={translations["Conversation.RelateWord"]}
      over={
        <WordDetailModal
          word={told}
          modalVisible={told !== null}
          closeModalCallback={() => setTold(null)}
          colorStyle={Colors.themeColor}
          setFavoriteModalVisible={onClose}
        />
      }
    >
      <ScrollView showsVerticalScrollIndicator={false} style={styles.list}>
        {data.map((entry) => {
          const word = relatedWord(entry);
          return (
            word && (
              <WordRow key={entry.id} name={entry.word} word={word} onPress={setTold} />
            )
          );
        })}
      </ScrollView>
    </TitledSheet>
  );
}

type RowProps = {
  /** As the sentence has it; the word book may know it in another form. */
  name: string;
  word: DecoratedWord;
  onPress: (word: DecoratedWord) => void;
};

function WordRow({ name: text, word, onPress }: RowProps) {
  const name = _filterJpWord(text);
  const meaning = Object.values(word.partOfSpeech)[0] ?? "";
  const tell = () => onPress(word);

  return (
    <View style={styles.row}>
      <Press aria-hidden style={styles.word} onPress={tell}>
        <Text numberOfLines={1} style={styles.text}>
          {`${name}\u00A0\u00A0${meaning}`}
        </Text>
      </Press>
      <RoundIconButton
        iconName="plus"
        accessibilityLabel={`${name} ${meaning}`}
        color={constant.LAYER_THREE_GRAY}
        style={styles.button}
        onPress={tell}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: {
    maxHeight: DeviceDimensions.ScreenHeight * 0.4,
    marginTop: space.md,
    borderTopWidth: 1,
    borderColor: constant.LAYER_THREE_GRAY,
  },
  row: {
    flexDirection: "row",
    alignItems: "center",
    paddingVertical: space.sm,
    paddingRight: space.xs,
    borderBottomWidth: 1,
    borderColor: constant.LAYER_FOUR_GRAY,
  },
  word: { flex: 1, alignSelf: "stretch", justifyContent: "center" },
  text: { ...type.fs18, lineHeight: 26, color: Colors.darkText },
  button: { width: 48, height: 48, borderRadius: 24 },
});
