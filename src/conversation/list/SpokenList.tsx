import { useCallback, useState } from "react";
import type { ReactElement, ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { Answer } from "@/kit/useLoaded";
import { useAppDispatch } from "@/kit/store";
import type { RelatedWordEntry, SentenceItem } from "@/data/client/conversation";
import { AudioPlayer } from "@/shared/playlist/AudioPlayer";
import { actions as mediaPlayer } from "@/shared/playlist/state";
import { usePlaylist } from "@/shared/playlist/usePlaylist";
import { Header } from "@/widgets/headers/Header";
import { FlatList } from "@/widgets/scrolling";
import { constant, space } from "@/widgets/theme";
import { NothingYet } from "../books/NothingYet";
import { RelateWordPopup } from "../relatedWords/RelateWordPopup";
import { displayTypes } from "./displayTypes";
import type { DisplayType } from "./displayTypes";
import { HeaderComponent, headerHeight } from "./HeaderComponent";
import { useCentredRow } from "./useCentredRow";

export type ItemProps<Item> = {
  index: number;
  data: Item;
  type: DisplayType;
  onPlusIconPress: (words: RelatedWordEntry[]) => void;
};

type Props<Item> = {
  title: string;
  items: Answer<readonly Item[]>;
  language: string;
  practice: string;
  startPractice: () => void;
  /** The row above the list stays while the list scrolls. */
  isHeaderPinned?: boolean;
  renderItem: (item: ItemProps<Item>) => ReactElement;
  /** Lies over the list. */
  children?: ReactNode;
};

const audioOf = (item: SentenceItem) => item.audio;
const none: never[] = [];

/** A row that scrolls with the list keeps a distance from the first sentence. */
const scrolledHeaderHeight = headerHeight + space.sm;

/** Sentences to listen to one after the other; the one at the player stays in the middle. */
export function SpokenList<Item extends SentenceItem>({
  title,
  items: answer,
  isHeaderPinned,
  renderItem,
  startPractice,
  children,
  ...practice
}: Props<Item>) {
  const items = answer.data ?? none;
  const { bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const [displayTypeIndex, setDisplayTypeIndex] = useState(0);
  const [words, setWords] = useState<RelatedWordEntry[]>([]);
  const [isTellingWords, setIsTellingWords] = useState(false);
  const { list, showRow, measure, getItemLayout } = useCentredRow<Item>(
    isHeaderPinned ? 0 : scrolledHeaderHeight,
  );
  usePlaylist({ items, audioOf, showRow });

  const onPlusIconPress = useCallback((related: RelatedWordEntry[]) => {
    setWords(related);
    setIsTellingWords(true);
  }, []);

  const header = (
    <HeaderComponent
      {...practice}
      startPractice={() => {
        dispatch(mediaPlayer.setIsPlaying(false));
        startPractice();
      }}
      displayTypeIndex={displayTypeIndex}
      changeDisplayType={() =>
        setDisplayTypeIndex((displayTypeIndex + 1) % displayTypes.length)
      }
    />
  );

  return (
    <View style={styles.page}>
      <Header themeColor={constant.THEME_COLOR} title={title} />
      {isHeaderPinned && header}
      <FlatList
        ref={list}
        getItemLayout={getItemLayout}
        style={styles.page}
        contentContainerStyle={styles.list}
        data={items}
        keyExtractor={(_item, index) => String(index)}
        initialNumToRender={8}
        ListHeaderComponent={isHeaderPinned ? null : header}
        ListHeaderComponentStyle={styles.scrolledHeader}
        ListEmptyComponent={<NothingYet of={answer} />}
        renderItem={({ item, index }) => (
          <View onLayout={(event) => measure(index, event)}>
            {renderItem({
              index,
              data: item,
              type: displayTypes[displayTypeIndex],
              onPlusIconPress,
            })}
          </View>
        )}
      />
      <View style={[styles.player, { paddingBottom: bottom }]}>
        <AudioPlayer />
      </View>
      <RelateWordPopup
        open={isTellingWords}
        onClose={() => setIsTellingWords(false)}
        data={words}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: constant.BACKGROUND_COLOR },
  scrolledHeader: { height: scrolledHeaderHeight },
  list: { paddingBottom: space.lg },
  player: { backgroundColor: constant.LAYER_ONE_BLUE },
});
