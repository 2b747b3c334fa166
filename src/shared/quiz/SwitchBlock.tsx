import { StyleSheet } from "react-native";
import { Press } from "@/widgets/Press";
import { SwitchTrack } from "@/widgets/SwitchTrack";
import { Text } from "@/widgets/Text";
import { constant } from "@/widgets/theme";

type Props = { title: string; switchOn: boolean; onPress: () => void };

/** A setting that is on or off; the whole row switches it. */
export const SwitchBlock = ({ title, switchOn, onPress }: Props) => (
  <Press
    accessibilityRole="switch"
    accessibilityLabel={title}
    aria-checked={switchOn}
    style={styles.row}
    onPress={onPress}
  >
    <Text style={styles.title}>{title}</Text>
    <SwitchTrack isOn={switchOn} offColor="#BFD5F2" onColor={constant.THEME_COLOR} />
  </Press>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    height: 50,
    paddingHorizontal: 5,
    borderBottomWidth: 1,
    borderBottomColor: "#F2F2F2",
  },
  title: { flex: 1, fontSize: 16 },
});
