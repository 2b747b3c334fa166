import { StyleSheet, View } from "react-native";
import { useLoaded } from "@/kit/useLoaded";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { CategoryHeader } from "@/shared/catalogue/sections/CategoryHeader";
import { FlatList } from "@/widgets/scrolling";
import { Colors, PageDimensions } from "@/widgets/theme";
import { pronunciations } from "../books/state";
import { PronunciationCell } from "./PronunciationCell";

/** The languages whose letters can be heard. */
export function PronunciationSection() {
  const { translations } = useTranslate();
  const { data } = useLoaded(pronunciations, {});

  return (
    <View>
      <CategoryHeader
        title={translations["Conversation.PronunciationSection.Title"]}
        themeColor={Colors.ConversationTheme}
      />
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.list}
        contentContainerStyle={styles.cells}
        data={data}
        keyExtractor={({ language }) => language}
        renderItem={({ item }) => <PronunciationCell data={item} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  /** As high as its cells from the start, so that nothing moves when they come. */
  list: { height: 104, marginTop: 10 },
  cells: { gap: 10, paddingHorizontal: PageDimensions.horizontalMargin },
});
