import { StyleSheet, View } from "react-native";
import { useAppSelector } from "@/kit/store";
import { useLoaded } from "@/kit/useLoaded";
import { otherLanguages } from "@/data/languageCodes";
import { useForgetting } from "@/shared/area/useForgetting";
import { actions as wordBook, installedBooks, ownGroups } from "@/shared/wordBooks/state";
import { NothingHere } from "@/widgets/NothingHere";
import { ReadFailed } from "@/widgets/ReadFailed";
import { FlatList } from "@/widgets/scrolling";
import { Text } from "@/widgets/Text";
import { colors, type } from "@/widgets/theme";
import { SelectBar } from "./SelectBar";
import { WordBookCard } from "./WordBookCard";

const forgetLanguage = () => wordBook.updateState({ myCloudLanguageFilter: null });

/** The word books on this phone, by language. */
export function MyWordCloudScreen() {
  const books = useLoaded(installedBooks, {});
  const language = useAppSelector((state) => state.wordBook.myCloudLanguageFilter);

  // Every visit starts with all languages.
  useForgetting(forgetLanguage);

  const wanted = language && (ownGroups.includes(language) ? language : otherLanguages);
  const shown = books.data?.filter(
    ({ title, content }) => content.length > 0 && (!wanted || title === wanted),
  );

  return (
    <FlatList
      bounces={false}
      showsVerticalScrollIndicator={false}
      initialNumToRender={2}
      contentContainerStyle={styles.page}
      ListHeaderComponent={<SelectBar type="myCloud" />}
      ListEmptyComponent={books.data ? <NothingHere /> : <ReadFailed of={books} />}
      data={shown}
      keyExtractor={({ title }) => title}
      renderItem={({ item: { title, content } }) => (
        <View style={styles.group}>
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          <WordBookCard myCloud data={content} containerStyle={styles.books} />
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 12, paddingBottom: 24 },
  group: { marginTop: 20 },
  title: { ...type.fs18B, marginHorizontal: "5%", color: colors.text },
  books: { marginTop: 8 },
});
