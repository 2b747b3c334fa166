import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Header } from "@/widgets/headers/Header";
import { ScrollView } from "@/widgets/scrolling";
import { constant, space } from "@/widgets/theme";
import { BookDescription } from "./BookDescription";

type Props = {
  book: { name?: string; imageUrl?: string; author?: string; html?: string };
  /** Stands below the page, which scrolls. */
  children?: ReactNode;
};

/** All about a book of the catalogue, drawn from what the catalogue says of it. */
export const BookPage = ({ book, children }: Props) => (
  <View style={styles.page}>
    <Header themeColor={constant.THEME_COLOR} title={book.name ?? ""} />
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <BookDescription {...book} />
    </ScrollView>
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: constant.BACKGROUND_COLOR },
  content: { paddingBottom: space.lg },
});
