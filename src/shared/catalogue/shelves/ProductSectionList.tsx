import type { ReactElement } from "react";
import { FlatList } from "@/widgets/scrolling";
import type { StyleProp, ViewStyle } from "react-native";
import type { ProductCategory, ProductSection } from "@/data/catalogue";
import { ShelfRowView } from "./ShelfRowView";
import type { ShelfRowLook } from "./ShelfRowView";
import { categoryRows, sectionRows } from "./shelfRows";
import type { ShelfRow } from "./shelfRows";

type ListProps = ShelfRowLook & {
  /** Takes the whole page when there is no product to show. */
  whenEmpty?: ReactElement | null;
  numColumns?: number;
  ListHeaderComponent?: ReactElement | null;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

type SectionProps = ListProps & {
  sections: ProductSection[];
  /** "Favorite.Purchased" draws the cells of the learner's library. */
  category?: string;
  /** Names each section's topic. */
  showSectionHeaders?: boolean;
};

/** Products by area, in grids. */
export function ProductSectionList({
  sections,
  category,
  showSectionHeaders,
  numColumns,
  ...list
}: SectionProps) {
  const options = { category, columns: numColumns, withTopics: showSectionHeaders };

  return (
    <RowList
      {...list}
      showProductIndex={list.showProductIndex ?? true}
      rows={sectionRows(sections, options)}
    />
  );
}

type CategoryProps = Omit<ListProps, "themeColor" | "showProductIndex"> & {
  sections?: ProductCategory[];
  showCategoryHeader?: boolean;
  /** Stands where the first category holds nothing. */
  ListEmptyComponent?: ShelfRowLook["renderEmpty"];
};

/** The same by category, each with its areas. */
export const CategoryProductSectionList = ({
  sections = [],
  showCategoryHeader = true,
  numColumns,
  ListEmptyComponent,
  ...list
}: CategoryProps) => (
  <RowList
    {...list}
    rows={categoryRows(sections, {
      columns: numColumns,
      withHeaders: showCategoryHeader,
    })}
    renderEmpty={ListEmptyComponent}
  />
);

const isContent = ({ kind }: ShelfRow) => kind !== "category" && kind !== "empty";

type RowListProps = Omit<ListProps, "numColumns"> & { rows: ShelfRow[] };

const RowList = ({
  rows,
  whenEmpty = null,
  ListHeaderComponent,
  contentContainerStyle,
  ...look
}: RowListProps) => {
  // A message that stands alone has the whole page.
  const message =
    rows.length === 1 && rows[0].kind === "empty" ? (
      <ShelfRowView {...look} row={rows[0]} />
    ) : rows.some(isContent) ? null : (
      whenEmpty
    );

  return (
    <FlatList
      bounces={false}
      data={message ? [] : rows}
      keyExtractor={(_row, index) => String(index)}
      renderItem={({ item }) => <ShelfRowView {...look} row={item} />}
      ListHeaderComponent={ListHeaderComponent}
      ListEmptyComponent={message}
      contentContainerStyle={contentContainerStyle}
    />
  );
};
