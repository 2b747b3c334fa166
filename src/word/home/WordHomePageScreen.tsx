import { FlatList, Pressable, StyleSheet, View } from "react-native";
import { goBack, goTo } from "@/app/kit/navigation";
import { useAppSelector } from "@/app/kit/store";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { Header } from "@/widgets/headers/Header";
import { RemoteImage } from "@/widgets/pictures/RemoteImage";
import { surface } from "@/widgets/Surface";
import { Text } from "@/widgets/Text";
import { colors, constant, space, type } from "@/widgets/theme";

/** The word books, newest first. */
export function WordHomePageScreen() {
  const { translations } = useTranslate();
  const books = useAppSelector((state) => state.wordBook.wordBookNewest);

  return (
    <View style={styles.page}>
      <Header
        themeColor={constant.THEME_COLOR}
        title={translations["Word.WordHomePageScreen.Title"]}
        goBack={goBack}
      />
      <FlatList
        data={books}
        keyExtractor={(book) => book.code}
        contentContainerStyle={styles.list}
        renderItem={({ item: book }) => (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={book.slogan}
            style={surface(styles.book)}
            onPress={() => goTo("BookDetail", { data: book })}
          >
            <RemoteImage uri={book.image_url} style={styles.cover} />
            <View style={styles.texts}>
              <Text numberOfLines={2} style={styles.title}>
                {book.slogan}
              </Text>
              <Text numberOfLines={2} style={styles.description}>
                {book.description}
              </Text>
            </View>
          </Pressable>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.ground },
  list: { gap: space.md, padding: space.page },
  book: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.md,
    padding: space.sm,
    borderRadius: 16,
  },
  cover: { width: 88, height: 88, borderRadius: 10 },
  texts: { flex: 1, gap: space.xs },
  title: { ...type.fs16B, color: colors.text },
  description: { ...type.fs14, lineHeight: 20, color: colors.gray01 },
});
