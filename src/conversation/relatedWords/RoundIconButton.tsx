import { StyleSheet, View } from "react-native";
import type { StyleProp, ViewStyle } from "react-native";
import { Icon } from "@/widgets/Icon";
import type { IconName } from "@/widgets/iconPaths";
import { Press } from "@/widgets/Press";
import { constant } from "@/widgets/theme";

type Props = {
  iconName: IconName;
  accessibilityLabel: string;
  size?: number;
  color?: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/** An icon on a raised circle. */
export const RoundIconButton = ({
  iconName,
  size = 24,
  color = constant.LAYER_TWO_GRAY,
  style,
  iconStyle,
  ...press
}: Props) => (
  <Press {...press} style={[styles.circle, style]}>
    <View style={iconStyle}>
      <Icon name={iconName} size={size} color={color} />
    </View>
  </Press>
);

const styles = StyleSheet.create({
  circle: {
    alignItems: "center",
    justifyContent: "center",
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: constant.WHITE,
    boxShadow: "0 2px 6px #00000033",
  },
});
