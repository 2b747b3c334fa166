import { Image, StyleSheet, View } from "react-native";
import { attempt } from "@/kit/failure";
import { useBackRoute } from "@/kit/useBackRoute";
import { useQuery } from "@/kit/useQuery";
import newIcon from "@/assets/screen/Notify/all_icon_new.png";
import saleIcon from "@/assets/screen/Notify/all_icon_sale.png";
import areaTopics from "@/data/areaTopics";
import { NotifyService } from "@/data/NotifyService";
import type { NewBookNotice, PromoteEvent } from "@/data/NotifyService";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { openBookPage } from "@/shared/catalogue/press/openBookPage";
import { LogoFlagHeader } from "@/shared/catalogue/sections/LogoFlagHeader";
import { useEventPress } from "@/shared/events/useEventPress";
import { PageWithPlayer } from "@/shared/playerButton/PageWithPlayer";
import { ReadFailed } from "@/widgets/ReadFailed";
import { FlatList } from "@/widgets/scrolling";
import { Text } from "@/widgets/Text";
import { Colors, space, type } from "@/widgets/theme";
import { EventRow } from "./EventRow";
import { newsKey, newsRows } from "./newsRows";
import type { NewsRow } from "./newsRows";
import { NoticeRow } from "./NoticeRow";

/** What is on, and what is new. */
export function NotificationScreen() {
  const { translations } = useTranslate();
  const news = useQuery(readNews);
  const _onEventItemPress = useEventPress();
  useBackRoute("Notification");

  const _onBookItemPress = ({ code }: NewBookNotice) => {
    if (code) attempt(openBookPage(code));
  };

  return (
    <PageWithPlayer title={translations["Notification.Header.Title"]}>
      <ReadFailed of={news} themeColor={Colors.themeColor} />
      {news.data && (
        <FlatList
          data={newsRows(news.data)}
          keyExtractor={newsKey}
          initialNumToRender={12}
          contentContainerStyle={styles.content}
          renderItem={({ item }) => (
            <Row row={item} onEvent={_onEventItemPress} onBook={_onBookItemPress} />
          )}
        />
      )}
    </PageWithPlayer>
  );
}

async function readNews() {
  const [events, notices] = await Promise.all([
    NotifyService.GetEvents(),
    NotifyService.GetNewBooks(),
  ]);
  return { events, notices };
}

type RowProps = {
  row: NewsRow;
  onEvent: (event: PromoteEvent) => void;
  onBook: (notice: NewBookNotice) => void;
};

function Row({ row, onEvent, onBook }: RowProps) {
  const { translations } = useTranslate();

  switch (row.kind) {
    case "heading":
      return (
        <View style={styles.heading}>
          <Image source={headings[row.topic].icon} />
          <Text accessibilityRole="header" style={styles.title}>
            {translations[headings[row.topic].titleKey]}
          </Text>
        </View>
      );
    case "event":
      return (
        <View style={styles.row}>
          <EventRow event={row.event} onPress={() => onEvent(row.event)} />
        </View>
      );
    case "area":
      return (
        <LogoFlagHeader
          text={translations[areaTopics[row.area].nameKey]}
          style={[styles.row, styles.flag]}
        />
      );
    case "notice":
      return (
        <View style={[styles.row, row.isLast && styles.lastOfArea]}>
          <NoticeRow notice={row.notice} onPress={() => onBook(row.notice)} />
        </View>
      );
  }
}

const headings = {
  events: { icon: saleIcon, titleKey: "Notification.Screen.Strong" },
  books: { icon: newIcon, titleKey: "Notification.Screen.NewProduct" },
} as const;

const styles = StyleSheet.create({
  content: { paddingBottom: 40 },
  heading: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.sm,
    marginTop: space.lg,
    marginHorizontal: space.page,
  },
  title: { ...type.fs18B, color: Colors.darkText },
  row: { marginTop: 12 },
  flag: { marginHorizontal: space.page },
  lastOfArea: { marginBottom: space.sm },
});
