import { Image, StyleSheet, View } from "react-native";
import check from "@/assets/screen/Exam/test_icon_check.png";
import { Press } from "@/widgets/Press";
import { Text } from "@/widgets/Text";
import { Colors, constant } from "@/widgets/theme";

type Props = {
  title: string;
  selected: boolean;
  onPress: () => void;
  /** One of several, of which only one can be chosen. */
  isRadio?: boolean;
};

/** A square box with its title beside it. Only the box takes presses. */
export const TextWithCheckbox = ({ title, selected, onPress, isRadio }: Props) => (
  <View style={styles.row}>
    <Press
      accessibilityRole={isRadio ? "radio" : "checkbox"}
      accessibilityLabel={title}
      aria-checked={selected}
      style={styles.place}
      onPress={onPress}
    >
      <View style={[styles.box, selected && styles.selected]}>
        {selected && <Image source={check} style={styles.check} />}
      </View>
    </Press>
    <Text aria-hidden style={styles.title}>
      {title}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", minWidth: 98 },
  /** Room for a thumb around the box. */
  place: { width: 36, height: 44, justifyContent: "center" },
  box: {
    width: 27,
    height: 27,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 4,
    borderWidth: 1,
    borderColor: constant.LAYER_TWO_GRAY,
    backgroundColor: "#DADADA",
  },
  selected: {
    borderColor: constant.LAYER_TWO_BLUE,
    backgroundColor: constant.LAYER_TWO_BLUE,
  },
  check: { width: 16, height: 16 },
  title: { flexShrink: 1, fontSize: 15, lineHeight: 19, color: Colors.darkText },
});
