import { useState } from "react";
import { StyleSheet } from "react-native";
import { goTo } from "@/kit/navigation";
import type { Answer } from "@/kit/useLoaded";
import type { Product } from "@/data/catalogue";
import type { OwnedExamBook } from "@/data/client/exams";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { VerticalGrid } from "@/shared/catalogue/sections/VerticalGrid";
import { SurfaceButton } from "@/widgets/buttons/SurfaceButton";
import DeviceDimensions from "@/widgets/DeviceDimensions";
import { LoadState } from "@/widgets/LoadState";
import { Sheet } from "@/widgets/modals/Sheet";
import { RemoteImage } from "@/widgets/pictures/RemoteImage";
import { ScrollView } from "@/widgets/scrolling";
import { Text } from "@/widgets/Text";
import { Colors, constant, space, type } from "@/widgets/theme";
import { NewArrivalPicker, useNewArrivalPickerHeight } from "./NewArrivalPicker";

type Props = {
  modalVisible: boolean;
  setModalVisible: (isVisible: boolean) => void;
  books: Answer<OwnedExamBook[]>;
  /** Shown to those who have no books yet. */
  newProducts: Product[];
  setSelectExamBook: (book: OwnedExamBook) => void;
};

/** The covers of the learner's exam books. A press on one chooses it. */
export function SelectExamModal({
  modalVisible,
  setModalVisible,
  books: answer,
  newProducts,
  setSelectExamBook,
}: Props) {
  const { translations } = useTranslate();
  const height = Math.max(
    DeviceDimensions.ScreenHeight / 2,
    titleHeight + useNewArrivalPickerHeight() + 20,
  );
  const [leadsToCatalogue, setLeadsToCatalogue] = useState(false);
  const books = answer.data;
  const hasBooks = books?.length !== 0;
  const title =
    translations[hasBooks ? "Exam.StartExamModal.Title" : "Exam.StartExamModal.NoBooks"];
  const close = () => setModalVisible(false);

  const openCatalogue = () => {
    if (!leadsToCatalogue) return;
    setLeadsToCatalogue(false);
    const topic = { disabled: true, data: ["exam"] };
    goTo("ProductOverviewScreen", { themeColor: Colors.wordTheme, filter: { topic } });
  };

  return (
    <Sheet
      isOpen={modalVisible}
      onClose={close}
      onHidden={openCatalogue}
      accessibilityLabel={title}
      style={[styles.sheet, { height }]}
    >
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <LoadState of={answer} />
      {books && hasBooks && (
        <ScrollView contentContainerStyle={styles.covers}>
          <VerticalGrid
            items={books}
            numberOfColumns={3}
            horizontalSpacing={space.sm}
            verticalSpacing={space.sm}
            renderItem={({ item, width }) => (
              <BookCell
                book={item}
                size={width}
                onPress={() => {
                  setSelectExamBook(item);
                  close();
                }}
              />
            )}
          />
        </ScrollView>
      )}
      {!hasBooks && (
        <NewArrivalPicker
          products={newProducts}
          onCancel={close}
          onConfirm={() => {
            setLeadsToCatalogue(true);
            close();
          }}
        />
      )}
    </Sheet>
  );
}

type CellProps = { book: OwnedExamBook; size: number; onPress: () => void };

const BookCell = ({ book, size, onPress }: CellProps) => (
  <SurfaceButton
    accessibilityLabel={book.book_name}
    style={[styles.cell, { width: size, height: size }]}
    onPress={onPress}
  >
    <RemoteImage uri={book.image_url} resizeMode="stretch" style={styles.cover} />
  </SurfaceButton>
);

const titleHeight = 87;

const styles = StyleSheet.create({
  sheet: {
    borderRadius: 25,
    backgroundColor: "#F1F1F1",
    overflow: "hidden",
  },
  title: {
    ...type.fs18B,
    lineHeight: 25,
    paddingTop: space.lg,
    paddingBottom: space.md,
    paddingHorizontal: space.lg,
    textAlign: "center",
    color: constant.THEME_COLOR,
  },
  covers: { paddingHorizontal: space.md, paddingBottom: space.lg, paddingTop: space.xs },
  cell: { padding: 3, borderRadius: 5, backgroundColor: "white" },
  cover: { flex: 1, borderRadius: 4 },
});
