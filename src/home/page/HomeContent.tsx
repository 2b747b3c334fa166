import { useDeferredValue, useMemo } from "react";
import { Image, StyleSheet, View } from "react-native";
import type { Answer } from "@/kit/useLoaded";
import type { HomepageResponse } from "@/data/client/home";
import { useTranslate } from "@/i18n/LocalizationProvider";
import DailyClass from "@/shared/daily/DailyClass";
import type { DailyWord } from "@/shared/daily/dailyWord";
import imageAssets from "@/widgets/imageAssets";
import { LoadState } from "@/widgets/LoadState";
import { Text } from "@/widgets/Text";
import { Colors } from "@/widgets/theme";
import { BuyRecord } from "./BuyRecord";
import { EventBand } from "./EventBand";
import type { HomeFacts } from "./facts";
import { GradualScroll } from "./GradualScroll";
import { sectionsOf } from "./homeSections";
import { NavigationList } from "./NavigationList";

const { user, dailyWordFigure } = imageAssets.screen.homePage;

type Props = {
  facts: HomeFacts;
  dailyWord: DailyWord | null;
  home: Answer<HomepageResponse>;
};

/** All that scrolls. */
export function HomeContent({ facts, dailyWord, home }: Props) {
  const sections = useMemo(() => sectionsOf(home.data ?? {}), [home.data]);

  return (
    <GradualScroll
      // Drawn a moment later, so that they don't hold up what stands above them.
      sections={useDeferredValue(sections, [])}
      contentContainerStyle={styles.content}
    >
      <MemberCount count={facts.memberCount} />
      <EventBand event={facts.event} />
      {dailyWord && (
        <DailyClass
          wordData={dailyWord}
          colorStyle={Colors.themeColor}
          figure={dailyWordFigure}
          mainContainerStyle={styles.dailyWord}
          floatImageStyle={styles.figure}
        />
      )}
      <NavigationList />
      <BuyRecord />
      <LoadState of={home} themeColor={Colors.themeColor} loadingStyle={styles.loading} />
    </GradualScroll>
  );
}

function MemberCount({ count }: { count: string }) {
  const { translations } = useTranslate();

  return (
    <View style={styles.members}>
      <Image source={user} tintColor={Colors.themeColor} />
      <Text style={[styles.member, { color: Colors.themeColor }]}>
        {translations["Homepage.Homepage.NumberOfMembers"]}
      </Text>
      <Text style={styles.member}>{count}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 15 },
  members: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 4,
    marginVertical: 20,
  },
  member: { fontSize: 12, fontWeight: "bold", color: "#1A1A1A" },
  dailyWord: { marginTop: 24, marginBottom: 6 },
  figure: { right: 5, top: -56 },
  loading: { marginVertical: 50 },
});
