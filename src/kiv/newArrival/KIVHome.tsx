import { StyleSheet } from "react-native";
import { ScrollView } from "@/widgets/scrolling";
import { Recommended } from "./Recommended";
import { VideoContain } from "./VideoContain";
import { WhatsNew } from "./WhatsNew";

/** The new arrivals: what the editors chose of audio books, discs and videos. */
export const KIVHome = () => (
  <ScrollView
    bounces={false}
    showsVerticalScrollIndicator={false}
    contentContainerStyle={styles.page}
  >
    <WhatsNew />
    <Recommended />
    <VideoContain />
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { gap: 12, paddingTop: 8, paddingBottom: 60, paddingHorizontal: "5%" },
});
