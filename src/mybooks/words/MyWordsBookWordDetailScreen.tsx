import { useLayoutEffect, useRef, useState } from "react";
import { Image, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import pencil from "@/assets/screen/MyWord/word_icon_edit.png";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { loadedFor } from "@/kit/loaded";
import { goTo } from "@/kit/navigation";
import { useAppDispatch, useAppSelector } from "@/kit/store";
import { useParams } from "@/kit/useParams";
import { Bottom } from "@/widgets/buttons/Bottom";
import { Header } from "@/widgets/headers/Header";
import { Press } from "@/widgets/Press";
import { ScrollView } from "@/widgets/scrolling";
import { Text } from "@/widgets/Text";
import { constant } from "@/widgets/theme";
import { MyWordPage } from "./MyWordPage";
import { Rise } from "./Rise";
import { actions } from "./state";

/** A word of a self-made book in full, and the way to its neighbours in the list. */
export function MyWordsBookWordDetailScreen() {
  const { book, wordID } = useParams<"MyWordsBookWordDetailScreen">();
  const { translations } = useTranslate();
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const page = useRef<ScrollView>(null);
  const held = loadedFor(
    useAppSelector((state) => state.myWord),
    String(book.id),
  );
  const words = held.data?.items ?? [];
  // An edit may move the word: the page stays with it, not with its place.
  const [current, setCurrent] = useState(wordID);
  const index = words.findIndex(({ id }) => id === current);
  const word = words.at(index);

  useLayoutEffect(() => page.current?.scrollTo({ y: 0, animated: false }), [current]);

  const step = (by: 1 | -1) => {
    const next = words.at((index + by) % words.length);
    if (!next) return;
    setCurrent(next.id);
    if (!next.beViewed) dispatch(actions.setViewed(book.id, next.id));
  };

  return (
    <View style={styles.page}>
      <Header themeColor={constant.THEME_COLOR} title={book.title} />
      <Rise>
        <ScrollView ref={page} contentContainerStyle={styles.body}>
          {word && (
            <>
              <Press
                hitSlop={8}
                style={styles.edit}
                onPress={() => goTo("MyWordsBookWordEditScreen", { book, word })}
              >
                <Image source={pencil} />
                <Text style={styles.editText}>
                  {translations["MyWord.MyWordsBookWordDetailScreen.Edit"]}
                </Text>
              </Press>
              <MyWordPage key={word.id} word={word} language={book.language} />
            </>
          )}
        </ScrollView>
        <View style={[styles.bar, { paddingBottom: bottom }]}>
          <Bottom
            textLeft={translations["MyWord.MyWordsBookWordDetailScreen.Previos"]}
            textRight={translations["MyWord.MyWordsBookWordDetailScreen.Next"]}
            fontSize={18}
            leftFunction={() => step(-1)}
            rightFunction={() => step(1)}
          />
        </View>
      </Rise>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: constant.BACKGROUND_COLOR },
  body: { width: "90%", alignSelf: "center", paddingTop: 16, paddingBottom: 24 },
  edit: { alignSelf: "flex-end", alignItems: "center", minWidth: 44 },
  editText: { fontSize: 11, marginTop: 2, color: constant.THEME_COLOR },
  bar: { width: "90%", alignSelf: "center" },
});
