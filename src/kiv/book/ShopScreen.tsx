import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { goTo } from "@/kit/navigation";
import { useBackRoute } from "@/kit/useBackRoute";
import { useParams } from "@/kit/useParams";
import { useQuery } from "@/kit/useQuery";
import { Book } from "@/data/Book";
import type { ContentBook } from "@/data/Book";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { Bottom } from "@/widgets/buttons/Bottom";
import { Header } from "@/widgets/headers/Header";
import { useCheckLoginStatus } from "@/widgets/hooks/useCheckLoginStatus";
import { ReadFailed } from "@/widgets/ReadFailed";
import { ScrollView } from "@/widgets/scrolling";
import { Text } from "@/widgets/Text";
import { Colors, colors, type } from "@/widgets/theme";
import { ShopPlay } from "./ShopPlay";
import { ShopSwiper } from "./ShopSwiper";

/** The page of a printed book with sound. */
export function ShopScreen() {
  const bookCode = String(useParams<"ShopGuide">().bookCode);
  const query = useQuery(() => Book.book(bookCode), bookCode);
  const book = query.data;
  useBackRoute("ShopGuide");

  return (
    <View style={styles.page}>
      <Header themeColor={Colors.kivTheme} title="" />
      {book && <BookPage book={book} />}
      <ReadFailed of={query} themeColor={Colors.kivTheme} />
    </View>
  );
}

function BookPage({ book }: { book: ContentBook }) {
  const { translations } = useTranslate();
  const details = [
    translations["KIV.ShopGuide.Author"] + (book.author ?? ""),
    translations["KIV.ShopGuide.Publisher"] + (book.publisher ?? ""),
    translations["KIV.ShopGuide.PublicDate"] + (book.public_date ?? ""),
    `${translations["KIV.ShopGuide.NumOfPage"]}${book.page ?? ""} ${translations["KIV.ShopGuide.Page"]}`,
    `${translations["KIV.ShopGuide.Description"]}\n${book.description ?? ""}`,
  ];

  return (
    <>
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <ShopSwiper book={book} />
        <Text accessibilityRole="header" style={styles.title}>
          {book.slogan}
        </Text>
        <ShopPlay book={book} />
        {details.map((line) => (
          <Text key={line} style={styles.detail}>
            {line}
          </Text>
        ))}
      </ScrollView>
      {book.visibleQRC ? <ScanBar /> : null}
    </>
  );
}

/** Leads members to the scanner, which plays the pages of the printed book. */
function ScanBar() {
  const { translations } = useTranslate();
  const { checkLoginStatus } = useCheckLoginStatus();
  const { bottom } = useSafeAreaInsets();

  return (
    <View style={[styles.bar, { marginBottom: Math.max(bottom, 20) }]}>
      <Bottom
        textLeft={translations["KIV.ShopGuide.Scan"]}
        fontSize={18}
        textColor={Colors.kivTheme}
        marginTop={5}
        leftFunction={() => void checkLoginStatus(() => goTo("QR"))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  content: { alignItems: "center", paddingHorizontal: "5%", paddingBottom: 24 },
  title: { ...type.fs16B, marginTop: 12, textAlign: "center", color: Colors.darkText },
  detail: {
    ...type.fs14,
    marginTop: 5,
    lineHeight: 21,
    textAlign: "center",
    color: colors.graybg,
  },
  bar: { marginHorizontal: "5%" },
});
