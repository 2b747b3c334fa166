import type { ReactNode } from "react";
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
import { ScrollView } from "@/widgets/scrolling";
import { Text } from "@/widgets/Text";
import { Colors, space, type } from "@/widgets/theme";
import { EventRow } from "./EventRow";
import { NoticeRow } from "./NoticeRow";

const areas = ["word", "exam", "kiv"] as const;

/** What is on, and what is new. */
export function NotificationScreen() {
  const { translations } = useTranslate();
  const news = useQuery(readNews);
  useBackRoute("Notification");

  return (
    <PageWithPlayer title={translations["Notification.Header.Title"]}>
      <ReadFailed of={news} themeColor={Colors.themeColor} />
      {news.data && (
        <ScrollView contentContainerStyle={styles.content}>
          <Events events={news.data.events} />
          <NewBooks notices={news.data.notices} />
        </ScrollView>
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

function Events({ events }: { events: PromoteEvent[] }) {
  const { translations } = useTranslate();
  const _onEventItemPress = useEventPress();

  return (
    <Block icon={saleIcon} title={translations["Notification.Screen.Strong"]}>
      {events.map((event) => (
        <EventRow key={event.id} event={event} onPress={() => _onEventItemPress(event)} />
      ))}
    </Block>
  );
}

function NewBooks({ notices }: { notices: NewBookNotice[] }) {
  const { translations } = useTranslate();

  const _onBookItemPress = ({ code }: NewBookNotice) => {
    if (code) attempt(openBookPage(code));
  };

  return (
    <Block icon={newIcon} title={translations["Notification.Screen.NewProduct"]}>
      {areas.map((area) => {
        const ofArea = notices.filter((notice) => notice.area === area);
        return ofArea.length === 0 ? null : (
          <View key={area} style={styles.area}>
            <LogoFlagHeader
              text={translations[areaTopics[area].nameKey]}
              style={styles.flag}
            />
            {ofArea.map((notice) => (
              <NoticeRow
                key={notice.id}
                notice={notice}
                onPress={() => _onBookItemPress(notice)}
              />
            ))}
          </View>
        );
      })}
    </Block>
  );
}

type BlockProps = { icon: number; title: string; children: ReactNode };

const Block = ({ icon, title, children }: BlockProps) => (
  <View style={styles.block}>
    <View style={styles.heading}>
      <Image source={icon} />
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  content: { paddingBottom: 40 },
  block: { gap: 12, paddingTop: space.lg },
  heading: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.sm,
    marginHorizontal: space.page,
  },
  title: { ...type.fs18B, color: Colors.darkText },
  area: { gap: 12, paddingBottom: space.sm },
  flag: { marginHorizontal: space.page },
});
