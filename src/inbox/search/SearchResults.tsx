import { useState } from "react";
import { Image, StyleSheet, View } from "react-native";
import { useQuery } from "@/kit/useQuery";
import nothingFound from "@/assets/figure/popup_photo_search.png";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { LoadState } from "@/widgets/LoadState";
import { FlatList } from "@/widgets/scrolling";
import { Text } from "@/widgets/Text";
import { Colors, space } from "@/widgets/theme";
import { CollapseBar } from "./CollapseBar";
import { findBooks } from "./findBooks";
import type { FoundBook } from "./findBooks";
import { ItemResult } from "./ItemResult";
import { resultAreas, resultRows } from "./resultRows";
import type { ResultArea } from "./resultRows";
import { rowStyles } from "./rowStyles";

type Props = { search: string; clickItem: (book: FoundBook) => void };

/** All books that the text finds, by area. */
export function SearchResults({ search, clickItem }: Props) {
  const { translations } = useTranslate();
  const found = useQuery(() => findBooks(search), search);
  const [collapsed, setCollapsed] = useState<ResultArea[]>([]);

  const books = found.data;
  if (!books) {
    return (
      <LoadState
        of={found}
        text={translations["Alert.Content.CannotConnectDatabase"]}
        themeColor={Colors.themeColor}
      />
    );
  }
  if (books.length === 0) return <NothingFound />;

  const toggle = (area: ResultArea) =>
    setCollapsed(
      collapsed.includes(area)
        ? collapsed.filter((each) => each !== area)
        : [...collapsed, area],
    );

  return (
    <FlatList
      data={resultRows(books, collapsed)}
      keyExtractor={(row) =>
        row.kind === "area" ? row.area : row.book.code + row.book.type
      }
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.list}
      renderItem={({ item: row }) => {
        if (row.kind === "book") {
          return (
            <View style={[rowStyles.row, rowStyles.line]}>
              <ItemResult item={row.book} click={() => clickItem(row.book)} />
            </View>
          );
        }
        const isCollapsed = collapsed.includes(row.area);
        return (
          <CollapseBar
            left={resultAreas[row.area]}
            right={
              translations[
                isCollapsed ? "Favorite.Word.CheckAll" : "Favorite.Word.DisplayLess"
              ]
            }
            isCollapsed={isCollapsed}
            click={() => toggle(row.area)}
          />
        );
      }}
    />
  );
}

function NothingFound() {
  const { translations } = useTranslate();

  return (
    <View style={styles.nothing}>
      <Image source={nothingFound} />
      <Text style={styles.sorry}>{translations["Common.Book.Sorry"]}</Text>
      <Text style={styles.sorry}>{translations["Common.Book.SorryText"]}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: 48 },
  nothing: {
    alignItems: "center",
    gap: space.sm,
    paddingTop: 135,
    paddingHorizontal: space.page,
  },
  sorry: { fontSize: 17, lineHeight: 24, textAlign: "center", color: Colors.darkText },
});
