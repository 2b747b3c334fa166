import { Image, StyleSheet } from "react-native";
import { Press } from "@/widgets/Press";
import { Colors } from "@/widgets/theme";

type Props = {
  accessibilityLabel: string;
  picture: number;
  size?: number;
  onPress: () => void;
};

export const RoundButton = ({ picture, size = 44, ...press }: Props) => (
  <Press
    {...press}
    hitSlop={(48 - size) / 2}
    style={[styles.button, { width: size, height: size, borderRadius: size / 2 }]}
  >
    <Image source={picture} />
  </Press>
);

const styles = StyleSheet.create({
  button: {
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: Colors.kivTheme,
  },
});
