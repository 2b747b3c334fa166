import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { goTo } from "@/kit/navigation";
import { useAppDispatch, useAppSelector } from "@/kit/store";
import type { SectionCodes, SentenceItem } from "@/data/client/conversation";
import { TextHeart } from "@/shared/hearts/TextHeart";
import { useItemsFavorite } from "@/shared/hearts/useItemsFavorite";
import { actions as mediaPlayer } from "@/shared/playlist/state";
import { Press } from "@/widgets/Press";
import { Text } from "@/widgets/Text";
import { constant, space } from "@/widgets/theme";
import { ItemButtons } from "../list/ItemButtons";
import { plainText } from "../list/plainText";
import { SentenceText } from "../list/SentenceText";
import type { ItemProps } from "../list/SpokenList";

type Props = ItemProps<SentenceItem> & SectionCodes;

/** A sentence; a press beside its buttons practises it. Drawn again only when it changes. */
export const SentenceCard = memo(function SentenceCard({
  index,
  data,
  type,
  onPlusIconPress,
  ...section
}: Props) {
  const dispatch = useAppDispatch();
  const isAtPlayer = useAppSelector(
    (state) => state.mediaPlayer.currentAudioIndex === index,
  );

  const onCardPress = () => {
    dispatch(mediaPlayer.setIsPlaying(false));
    goTo("SentencePractice", { sentence: data, index });
  };

  return (
    <View style={[styles.card, isAtPlayer && styles.atPlayer]}>
      <Press
        accessibilityLabel={plainText(data.sentence)}
        style={StyleSheet.absoluteFill}
        onPress={onCardPress}
      />
      <Heart sentence={data} {...section} />
      <View style={styles.middle}>
        <View style={styles.texts}>
          {type !== "translate" && <SentenceText content={data.sentence} />}
          {type !== "original" && <Text style={styles.meaning}>{data.translate}</Text>}
        </View>
        <ItemButtons index={index} data={data} onPlusIconPress={onPlusIconPress} />
      </View>
    </View>
  );
});

function Heart({
  sentence: { sentence, translate },
  bookCode,
  chapterCode,
  contentsCode,
}: SectionCodes & { sentence: SentenceItem }) {
  const { isItemsFavorite, toggleItemsFavorite } = useItemsFavorite({
    area: "conversation",
    type: "sentence",
    code: bookCode,
    chapter_code: chapterCode,
    contents_code: contentsCode,
  });

  return (
    <TextHeart
      name={plainText(sentence)}
      isLiked={isItemsFavorite(sentence)}
      style={styles.heart}
      onPress={() => toggleItemsFavorite(sentence, translate)}
    />
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    marginHorizontal: space.page,
    marginTop: 12,
    paddingTop: 12,
    paddingRight: 12,
    borderWidth: 1,
    borderColor: constant.WHITE,
    borderRadius: 8,
    backgroundColor: constant.WHITE,
  },
  atPlayer: { borderColor: constant.LAYER_ONE_BLUE },
  heart: { height: 44, marginTop: -8 },
  middle: { flex: 1, gap: space.xs, pointerEvents: "box-none" },
  texts: { gap: space.sm, pointerEvents: "none" },
  meaning: {
    fontSize: 18,
    lineHeight: 24,
    fontWeight: "300",
    color: constant.LAYER_ONE_GRAY,
  },
});
