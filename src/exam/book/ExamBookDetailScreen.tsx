import { StyleSheet, View } from "react-native";
import { goBack } from "@/kit/navigation";
import { useParams } from "@/kit/useParams";
import { BookDescription } from "@/shared/description/BookDescription";
import { Header } from "@/widgets/headers/Header";
import { ScrollView } from "@/widgets/scrolling";
import { constant, space } from "@/widgets/theme";

/** The page of one exam book, drawn from what it is opened with. */
export function ExamBookDetailScreen() {
  const { bookData: book } = useParams<"ExamBookDetailScreen">();

  return (
    <View style={styles.page}>
      <Header
        themeColor={constant.THEME_COLOR}
        title={book.name ?? ""}
        goBack={() => goBack()}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <BookDescription {...book} />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: constant.BACKGROUND_COLOR },
  content: { paddingBottom: space.lg },
});
