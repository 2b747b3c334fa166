import { StyleSheet } from "react-native";
import { Press } from "@/widgets/Press";
import { SwitchTrack } from "@/widgets/SwitchTrack";

type Props = {
  /** For screen readers: its row shows the name. */
  title: string;
  switchOn: boolean;
  onPress: () => void;
};

export const ConfigSwitch = ({ title, switchOn, onPress }: Props) => (
  <Press
    accessibilityRole="switch"
    accessibilityLabel={title}
    aria-checked={switchOn}
    style={styles.room}
    onPress={onPress}
  >
    <SwitchTrack isOn={switchOn} offColor="#898989" onColor="#E07783" />
  </Press>
);

const styles = StyleSheet.create({
  /** A thumb needs more than the switch. */
  room: { width: 60, height: 44, alignItems: "flex-end", justifyContent: "center" },
});
