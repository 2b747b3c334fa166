import { useState } from "react";
import { Image, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import arrow from "@/assets/screen/AudioPlayer/kiv_icon_arrow_down.png";
import { goTo } from "@/kit/navigation";
import { useParams } from "@/kit/useParams";
import { useLoaded } from "@/kit/useLoaded";
import type { ConversationSection } from "@/data/client/conversation";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useOpenLearnRecord } from "@/shared/area/openLearnRecord";
import { Bottom } from "@/widgets/buttons/Bottom";
import { Header } from "@/widgets/headers/Header";
import { NothingHere } from "@/widgets/NothingHere";
import { ModalSelect2 } from "@/widgets/picker/Select2";
import { Press } from "@/widgets/Press";
import { FlatList } from "@/widgets/scrolling";
import { Text } from "@/widgets/Text";
import { Colors, constant, space } from "@/widgets/theme";
import { bookChapters } from "./state";
import { recordOf } from "./recordOf";

/** The sections of a chapter. */
export function SectionOverviewScreen() {
  const { book, chapter, chapterIndex = 0, type } = useParams<"SectionOverview">();
  const openRecord = useOpenLearnRecord();
  const { translations } = useTranslate();
  const { bottom } = useSafeAreaInsets();
  const [isChoosing, setIsChoosing] = useState(false);
  const chapters =
    useLoaded(bookChapters, { bookCode: book.code ?? "", type }).data ?? [];

  const show = (index: number) => {
    const next = chapters[index];
    if (next) goTo("SectionOverview", { book, chapter: next, chapterIndex: index, type });
  };
  const open = (section: ConversationSection) => {
    const record = recordOf(book, chapter, section, type);
    openRecord({ ...record, language_name: book.filter?.lang });
  };

  return (
    <View style={styles.page}>
      <Header
        themeColor={constant.THEME_COLOR}
        title={translations["Conversation.SectionOverview.Title"]}
      />
      <Press style={styles.chapter} onPress={() => setIsChoosing(true)}>
        <Text accessibilityRole="header" numberOfLines={2} style={styles.chapterTitle}>
          {`${chapter.code} ${chapter.title}`}
        </Text>
        <Image source={arrow} />
      </Press>
      <FlatList
        // Another chapter begins at its top.
        key={chapter.code}
        style={styles.list}
        data={chapter.section ?? []}
        keyExtractor={({ code }) => code}
        ListEmptyComponent={<NothingHere />}
        renderItem={({ item: section }) => (
          <Press style={styles.row} onPress={() => open(section)}>
            <Text style={styles.code}>{section.code}</Text>
            <Text numberOfLines={1} style={styles.title}>
              {section.title}
            </Text>
          </Press>
        )}
      />
      <View style={{ paddingBottom: bottom }}>
        <Bottom
          textLeft={translations["Conversation.SectionOverview.Previous"]}
          textRight={translations["Conversation.SectionOverview.Next"]}
          fontSize={18}
          textColor={constant.THEME_COLOR}
          leftDisabled={chapterIndex === 0}
          disabled={chapterIndex >= chapters.length - 1}
          leftFunction={() => show(chapterIndex - 1)}
          rightFunction={() => show(chapterIndex + 1)}
        />
      </View>
      <ModalSelect2
        selectModalShow={isChoosing}
        setSelectModalShow={setIsChoosing}
        isSelectSingle
        staysTicked
        data={chapters.map(({ title }, id) => ({
          id,
          name: title,
          checked: id === chapterIndex,
        }))}
        title={translations["Conversation.SectionOverview.SelectSection"]}
        colorTheme={Colors.modalPicker}
        onSelect={(_ids, [chosen]) => {
          if (chosen) show(chosen.id);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: constant.BACKGROUND_COLOR },
  chapter: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.sm,
    minHeight: 48,
    paddingHorizontal: space.page,
    paddingVertical: space.sm,
    backgroundColor: "#E8E9EE",
  },
  chapterTitle: { flex: 1, fontSize: 16, lineHeight: 22, color: constant.THEME_COLOR },
  list: { flex: 1, marginTop: 10 },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 20,
    height: 60,
    paddingHorizontal: space.page,
    borderBottomWidth: 2,
    borderColor: constant.WHITE,
  },
  code: { fontSize: 16, color: constant.THEME_COLOR },
  title: { flex: 1, fontSize: 16, lineHeight: 22, color: constant.LAYER_TWO_GRAY },
});
