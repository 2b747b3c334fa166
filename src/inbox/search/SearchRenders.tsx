import { Image, StyleSheet, View } from "react-native";
import { useQuery } from "@/kit/useQuery";
import compass from "@/assets/screen/Search/search_icon_compass.png";
import { Press } from "@/widgets/Press";
import { ReadFailed } from "@/widgets/ReadFailed";
import { FlatList } from "@/widgets/scrolling";
import { Text } from "@/widgets/Text";
import { Colors, space, type } from "@/widgets/theme";
import { findBooks } from "./findBooks";
import type { FoundBook } from "./findBooks";
import { ItemOneLine } from "./ItemOneLine";
import { rowStyles } from "./rowStyles";

type Props = {
  search: string;
  clickItem: (book: FoundBook) => void;
  onShowAll: () => void;
};

/** How many results show while the learner types. */
const firstResults = 8;

/** What is found while the learner types, and the way to all of it. */
export function SearchRenders({ search, clickItem, onShowAll }: Props) {
  const found = useQuery(() => findBooks(search, firstResults), search, {
    keepsOld: true,
  });

  return (
    <FlatList
      data={found.data}
      keyExtractor={({ code, type: kind }) => code + kind}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      renderItem={({ item }) => (
        <View style={[rowStyles.row, rowStyles.line]}>
          <ItemOneLine
            text={item.slogan}
            type={item.type}
            url={item.img_path}
            click={() => clickItem(item)}
          />
        </View>
      )}
      ListEmptyComponent={<ReadFailed of={found} themeColor={Colors.themeColor} />}
      ListFooterComponent={
        <Press style={[rowStyles.row, styles.all]} onPress={onShowAll}>
          <Image source={compass} style={styles.compass} resizeMode="contain" />
          <Text numberOfLines={2} style={styles.text}>
            {search}
          </Text>
        </Press>
      }
      ListFooterComponentStyle={styles.end}
    />
  );
}

const styles = StyleSheet.create({
  all: { gap: space.md, height: 76 },
  compass: { width: 60, height: 55 },
  text: { ...type.fs16, flex: 1, lineHeight: 22, color: Colors.darkText },
  end: { paddingBottom: 140 },
});
