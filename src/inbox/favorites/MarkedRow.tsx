import { StyleSheet, View } from "react-native";
import { _filterJpWord } from "@/data/textTools";
import { TextHeart } from "@/shared/hearts/TextHeart";
import { PlusButton } from "@/shared/list/row/PlusButton";
import { Press } from "@/widgets/Press";
import { Text } from "@/widgets/Text";
import { Colors, colors, constant, space, type } from "@/widgets/theme";

type Props = {
  /** In the content's markup: the readings are left out. */
  text: string;
  meaning: string;
  isLiked: boolean;
  toggleLike: () => void;
  plusColor?: string;
  onOpen: () => void;
};

/** A word or a sentence with its heart. A press on the rest opens it. */
export function MarkedRow({
  text,
  meaning,
  isLiked,
  toggleLike,
  plusColor = constant.LAYER_TWO_GRAY,
  onOpen,
}: Props) {
  const name = _filterJpWord(text);

  return (
    <View style={styles.row}>
      <TextHeart name={name} isLiked={isLiked} onPress={toggleLike} />
      <Press accessibilityLabel={name} style={styles.texts} onPress={onOpen}>
        <Text style={styles.text}>{name}</Text>
        <Text style={styles.meaning}>{meaning}</Text>
      </Press>
      <PlusButton color={plusColor} onPress={onOpen} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 72,
    marginHorizontal: space.sm,
    borderBottomWidth: 1,
    borderBottomColor: Colors.neomorph.dark,
  },
  texts: {
    flex: 1,
    alignSelf: "stretch",
    justifyContent: "center",
    gap: 2,
    paddingVertical: space.sm,
    paddingRight: space.sm,
  },
  text: { ...type.fs16, lineHeight: 22, color: Colors.darkText },
  meaning: { ...type.fs14, lineHeight: 20, color: colors.gray01 },
});
