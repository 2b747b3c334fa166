import { useMemo } from "react";
import { StyleSheet, View } from "react-native";
import { goTo } from "@/kit/navigation";
import type { AreaRoutes } from "@/kit/routes";
import { useAppDispatch } from "@/kit/store";
import { useParams } from "@/kit/useParams";
import { useLoaded } from "@/kit/useLoaded";
import type { Product } from "@/data/catalogue";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useAlert } from "@/i18n/useAlert";
import { Filter } from "@/shared/catalogue/filter/Filter";
import {
  filterLibrary,
  useFilteredResult,
} from "@/shared/catalogue/filter/useFilteredResult";
import { useOpenedFilter } from "@/shared/catalogue/filter/useOpenedFilter";
import { useProductPress } from "@/shared/catalogue/press/useProductPress";
import { CategoryProductSectionList } from "@/shared/catalogue/shelves/ProductSectionList";
import { useMyCloud } from "@/shared/myCloud/useMyCloud";
import { useKivCloud } from "@/shared/media/useKivCloud";
import { useMediaRemoval } from "@/shared/media/useMediaRemoval";
import { actions as wordBook, installedBooks } from "@/shared/wordBooks/state";
import type { WordBookGroup } from "@/shared/wordBooks/state";
import { Header } from "@/widgets/headers/Header";
import { useCheckLoginStatus } from "@/widgets/hooks/useCheckLoginStatus";
import { LoadFailed } from "@/widgets/LoadFailed";
import { LoadingIndicator } from "@/widgets/loaders/LoadingIndicator";
import { NothingHere } from "@/widgets/NothingHere";
import { Colors } from "@/widgets/theme";
import { getSectionList } from "./library";

const none: WordBookGroup[] = [];

/** What the learner has to study with, in all areas. */
export function CloudScreen() {
  const { goback } = useParams<"CloudScreen">() ?? {};
  const { translations } = useTranslate();
  const [selection, setSelection] = useOpenedFilter();
  const wordBooks = useLoaded(installedBooks, {}).data ?? none;
  const { data: owned, status, load } = useMyCloud();
  const { audio, video } = useKivCloud();
  const library = useMemo(
    () => getSectionList({ wordBooks, audio, video }, owned),
    [wordBooks, audio, video, owned],
  );
  const hasFailed = status === "failed" && library[0].data.length === 0;
  const shown = useFilteredResult(selection, library, filterLibrary);
  const openProduct = useLibraryPress();
  const offerRemoval = useBookRemoval();

  return (
    <View style={styles.page}>
      <Header
        themeColor={Colors.themeColor}
        title={translations["Homepage.MyCloudScreen.MyCloud"]}
        goBack={goback && (() => leaveTo(goback))}
      />
      <View style={styles.page}>
        <CategoryProductSectionList
          sections={shown}
          showCategoryHeader={!hasFailed}
          whenEmpty={status === "ready" ? <NothingHere /> : null}
          contentContainerStyle={styles.list}
          onPressOverride={openProduct}
          onLongPress={offerRemoval}
          ListHeaderComponent={
            <>
              <Filter
                selected={selection}
                onSelect={setSelection}
                style={styles.filter}
              />
              {hasFailed && <LoadFailed themeColor={Colors.themeColor} onRetry={load} />}
            </>
          }
        />
        <LoadingIndicator
          show={status === "loading" && !owned}
          containerStyle={styles.loading}
        />
      </View>
    </View>
  );
}

/** An area may have opened the library like one of its own pages: Back leads to that area. */
function leaveTo(area: NonNullable<AreaRoutes["CloudScreen"]["goback"]>) {
  switch (area) {
    case "kiv":
      return goTo("KIV", { currentPage: "newArrival" });
    case "word":
      return goTo("Word", { currentPage: "newArrival" });
    case "exam":
      return goTo("ExamHomePageScreen");
    case "conversation":
      return goTo("ConversationHomePageScreen");
  }
}

function useLibraryPress() {
  const { onWordPress, onExamPress, onConversationPress } = useProductPress();
  const { checkLoginStatus } = useCheckLoginStatus();

  return (product: Product) => {
    if (product.type === "word") void onWordPress(product.id);
    if (product.type === "exam") onExamPress(product);
    if (product.type === "conversation") onConversationPress(product);
    // The scanner plays them, by the codes in the printed book.
    if (product.type === "voice" || product.type === "video") {
      void checkLoginStatus(() => goTo("QR"));
    }
  };
}

/** Offers to remove what lies on this phone: word books, and the sound and videos of printed books. */
function useBookRemoval() {
  const dispatch = useAppDispatch();
  const { translations } = useTranslate();
  const alertAction = useAlert();
  const askMediaRemoval = useMediaRemoval();

  return (product: Product) => {
    const { id, name, filter } = product;
    if (filter?.topic === "kiv") askMediaRemoval(product);
    if (filter?.topic !== "word") return;
    alertAction({
      title: translations["Alert.Title.Warn"],
      content: `${translations["Alert.Content.IsRemove"]}「${name}」？`,
      cancelPress: null,
      confirmPress: () => dispatch(wordBook.deleteWordBook(id)),
    });
  };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  list: { paddingBottom: 15 },
  filter: { marginTop: 20 },
  // The books on the phone can be opened meanwhile.
  loading: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
});
