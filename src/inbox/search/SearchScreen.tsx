import { StatusBar } from "expo-status-bar";
import { useState } from "react";
import { Keyboard, StyleSheet, View } from "react-native";
import { attempt } from "@/kit/failure";
import { usePage } from "@/kit/page";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { log } from "@/platform/log";
import { openBookPage } from "@/shared/catalogue/press/openBookPage";
import { useTopMargin } from "@/widgets/headers/useTopMargin";
import { Press } from "@/widgets/Press";
import { Text } from "@/widgets/Text";
import { Colors, space, type } from "@/widgets/theme";
import type { FoundBook } from "./findBooks";
import { SearchBar } from "./SearchBar";
import { SearchHistory } from "./SearchHistory";
import { SearchRecords } from "./SearchRecords";
import { SearchRenders } from "./SearchRenders";
import { SearchResults } from "./SearchResults";

/** Finds books by a piece of their title. */
export function SearchScreen() {
  const { goBack } = usePage();
  const { translations } = useTranslate();
  const [search, setSearch] = useState("");
  const [page, setPage] = useState<"history" | "live" | "allResults">("history");
  const marginTop = useTopMargin();

  const updateSearch = (text: string) => {
    setSearch(text);
    setPage(text.trim() ? "live" : "history");
  };
  const showAll = () => {
    Keyboard.dismiss();
    setPage("allResults");
  };

  const clickItem = (book: FoundBook) => {
    SearchHistory.add(book).catch((error) => log.warn("search history", error));
    attempt(openBookPage(book.code));
  };

  return (
    <View style={styles.page}>
      <StatusBar style="dark" />
      <View style={[styles.head, { marginTop }]}>
        <SearchBar value={search} onChange={updateSearch} />
        <Press hitSlop={8} style={styles.cancel} onPress={goBack}>
          <Text style={type.fs16}>{translations["Alert.Title.Cancel"]}</Text>
        </Press>
      </View>
      {page === "history" && <SearchRecords />}
      {page === "live" && (
        <SearchRenders {...{ search, clickItem }} onShowAll={showAll} />
      )}
      {page === "allResults" && <SearchResults {...{ search, clickItem }} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  head: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.sm,
    marginHorizontal: space.page,
    paddingVertical: space.xs,
  },
  cancel: { minHeight: 44, justifyContent: "center" },
});
