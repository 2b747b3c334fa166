import { StyleSheet } from "react-native";
import { Press } from "@/widgets/Press";
import { Text } from "@/widgets/Text";
import { Colors, colors, type } from "@/widgets/theme";
import { rowStyles } from "./rowStyles";

type Props = {
  left: string;
  /** What a press does. */
  right: string;
  isCollapsed: boolean;
  click: () => void;
};

/** The title of an area's results, which a press folds away or lays open. */
export const CollapseBar = ({ left, right, isCollapsed, click }: Props) => (
  <Press
    aria-expanded={!isCollapsed}
    style={[rowStyles.row, rowStyles.line, styles.bar]}
    onPress={click}
  >
    <Text style={styles.title}>{left}</Text>
    <Text style={styles.action}>{right}</Text>
  </Press>
);

const styles = StyleSheet.create({
  bar: { justifyContent: "space-between", height: 48, marginTop: 8 },
  title: { ...type.fs14B, color: Colors.darkText },
  action: { ...type.fs12, color: colors.gray01 },
});
