import { StyleSheet } from "react-native";
import { goTo } from "@/kit/navigation";
import type { PronunciationRecord } from "@/data/client/conversation";
import { NeomorphButton } from "@/shared/catalogue/press/NeomorphButton";
import { CustomFastImage } from "@/widgets/pictures/RemoteImage";
import { Text } from "@/widgets/Text";
import { Colors } from "@/widgets/theme";

export const PronunciationCell = ({ data }: { data: PronunciationRecord }) => (
  <NeomorphButton
    accessibilityLabel={data.language}
    style={styles.cell}
    onPress={() => goTo("Pronunciation", { data })}
  >
    <CustomFastImage uri={data.image} resizeMode="cover" style={styles.picture} />
    <Text style={styles.language}>{data.language}</Text>
  </NeomorphButton>
);

const styles = StyleSheet.create({
  cell: {
    alignItems: "center",
    justifyContent: "center",
    gap: 4,
    width: 122,
    height: 88,
  },
  picture: { width: 115, height: 54, borderRadius: 3.5 },
  language: { fontSize: 16, fontWeight: "300", color: Colors.darkText },
});
