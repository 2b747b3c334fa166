import { useDeferredValue, useMemo } from "react";
import { Image, StyleSheet, View } from "react-native";
import { useAppSelector } from "@/kit/store";
import { useTranslate } from "@/i18n/LocalizationProvider";
import DailyClass from "@/shared/daily/DailyClass";
import type { DailyWord } from "@/shared/daily/dailyWord";
import imageAssets from "@/widgets/imageAssets";
import { LoadFailed } from "@/widgets/LoadFailed";
import { LoadingIndicator } from "@/widgets/loaders/LoadingIndicator";
import { Text } from "@/widgets/Text";
import { Colors } from "@/widgets/theme";
import { BuyRecord } from "./BuyRecord";
import { EventBand } from "./EventBand";
import type { HomeFacts } from "./facts";
import { GradualScroll } from "./GradualScroll";
import { sectionsOf } from "./homeSections";
import { NavigationList } from "./NavigationList";

const { user, dailyWordFigure } = imageAssets.screen.homePage;

type Props = { facts: HomeFacts; dailyWord: DailyWord | null; onRetry: () => void };

/** All that scrolls. */
export function HomeContent({ facts, dailyWord, onRetry }: Props) {
  const { response, isLoading } = useAppSelector((state) => state.homepage);
  const sections = useMemo(() => sectionsOf(response ?? {}), [response]);

  return (
    <GradualScroll
      // They don't hold up what stands above them.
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
      <LoadingIndicator show={isLoading && !response} containerStyle={styles.loading} />
      {!isLoading && !response && (
        <LoadFailed themeColor={Colors.themeColor} onRetry={onRetry} />
      )}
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
