import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useAppDispatch, useAppSelector } from "@/kit/store";
import { useBackRoute } from "@/kit/useBackRoute";
import { useLoaded } from "@/kit/useLoaded";
import type { Product, ProductCategory } from "@/data/catalogue";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { Filter } from "@/shared/catalogue/filter/Filter";
import {
  filterLibrary,
  useFilteredResult,
} from "@/shared/catalogue/filter/useFilteredResult";
import { useOpenedFilter } from "@/shared/catalogue/filter/useOpenedFilter";
import { useProductPress } from "@/shared/catalogue/press/useProductPress";
import { CategoryProductSectionList } from "@/shared/catalogue/shelves/ProductSectionList";
import type { ItemsFavoriteRow } from "@/shared/hearts/ItemsFavorite";
import * as favorite from "@/shared/hearts/state";
import { Header } from "@/widgets/headers/Header";
import { NothingHere } from "@/widgets/NothingHere";
import { ReadFailed } from "@/widgets/ReadFailed";
import { Colors, space } from "@/widgets/theme";
import { FavoriteConversationModal } from "./FavoriteConversationModal";
import { FavoriteWordModal } from "./FavoriteWordModal";

const nothing: ProductCategory[] = [];

/** The books that the learner marked with a heart, and in them the words and sentences. */
export function MyFavoriteScreen() {
  const { translations } = useTranslate();
  const [selection, setSelection] = useOpenedFilter();
  const marked = useLoaded(favorite.sections, {});
  const shown = useFilteredResult(selection, marked.data ?? nothing, filterLibrary);
  const { openFavorite, words, sentences } = useFavoritePress();
  useBackRoute("Favorite");

  return (
    <View style={styles.page}>
      <Header
        themeColor={Colors.themeColor}
        title={translations["Favorite.Header.Title"]}
      />
      {marked.data && (
        <CategoryProductSectionList
          sections={shown}
          showCategoryHeader={false}
          contentContainerStyle={styles.list}
          onPressOverride={openFavorite}
          ListHeaderComponent={
            <Filter selected={selection} onSelect={setSelection} style={styles.filter} />
          }
          ListEmptyComponent={() => (
            <NothingHere text={translations["Favorite.Content.Null"]} />
          )}
        />
      )}
      <ReadFailed of={marked} themeColor={Colors.themeColor} />
      <FavoriteWordModal {...words} />
      <FavoriteConversationModal {...sentences} />
    </View>
  );
}

/** Words and sentences open in sheets over the page, everything else on its own page. */
function useFavoritePress() {
  const dispatch = useAppDispatch();
  const { onExamPress, onKivPress } = useProductPress();
  const marked = useAppSelector((state) => state.favorite.itemsFavorites);
  const [open, setOpen] = useState<"words" | "sentences" | null>(null);
  const [bookItem, setBookItem] = useState<Product>();
  // The sentences that had a heart when the sheet opened. Those that lose it there stay in view.
  const [favoriteData, setFavoriteData] = useState<ItemsFavoriteRow[]>([]);

  const openFavorite = (product: Product) => {
    switch (product.type) {
      case "word":
        dispatch(favorite.actions.fetchFavoriteBookWords(product.id));
        setBookItem(product);
        return setOpen("words");
      case "conversation":
        setFavoriteData(marked[`${product.id}conversation`] ?? []);
        setBookItem(product);
        return setOpen("sentences");
      case "exam":
        return onExamPress(product);
      case "voice":
      case "video":
        return onKivPress(product.id);
    }
  };

  const sheet = (name: typeof open) => ({
    bookItem,
    modalVisible: open === name,
    setModalVisible: (isVisible: boolean) => setOpen(isVisible ? name : null),
  });
  return {
    openFavorite,
    words: sheet("words"),
    sentences: { ...sheet("sentences"), favoriteData },
  };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  list: { paddingBottom: space.lg * 2 },
  filter: { marginTop: 20 },
});
