import { StyleSheet } from "react-native";
import { useQuery } from "@/kit/useQuery";
import { ReadFailed } from "@/widgets/ReadFailed";
import { ScrollView } from "@/widgets/scrolling";
import { Colors } from "@/widgets/theme";
import { newArrivals } from "./newArrivals";
import { Recommended } from "./Recommended";
import { VideoContain } from "./VideoContain";
import { WhatsNew } from "./WhatsNew";

/** The new arrivals: what the editors chose of audio books, discs and videos. */
export function KIVHome() {
  const chosen = useQuery(newArrivals);
  const { data } = chosen;

  if (!data && chosen.status === "failed") {
    return <ReadFailed of={chosen} themeColor={Colors.kivTheme} />;
  }
  return (
    <ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.page}
    >
      <WhatsNew books={data?.audioBooks ?? []} />
      <Recommended banners={data?.banners ?? null} discs={data?.discs ?? []} />
      <VideoContain books={data?.videos ?? []} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12, paddingTop: 8, paddingBottom: 60, paddingHorizontal: "5%" },
});
