import { Image, StyleSheet, View } from "react-native";
import type { StyleProp, ViewStyle } from "react-native";
import imageAssets from "@/widgets/imageAssets";
import { Text } from "@/widgets/Text";
import { Colors } from "@/widgets/theme";

type Props = { text: string; style?: StyleProp<ViewStyle>; themeColor?: string };

const height = 26;
const logoWidth = height * 0.74;

/** The label of a topic: a flag that flies from the app's mark. */
export const LogoFlagHeader = ({
  text,
  style,
  themeColor = Colors.themeColor,
}: Props) => (
  <View style={[styles.row, style]}>
    <View style={[styles.flag, { borderColor: themeColor }]}>
      <Text accessibilityRole="header" numberOfLines={1} style={styles.text}>
        {text}
      </Text>
    </View>
    <Image
      source={imageAssets.screen.homePage.logoOnFlag}
      tintColor={themeColor}
      resizeMode="stretch"
      style={styles.logo}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexShrink: 1 },
  logo: { position: "absolute", left: 0, top: 0, width: logoWidth, height },
  flag: {
    flexShrink: 1,
    justifyContent: "center",
    height,
    marginLeft: logoWidth / 2,
    paddingLeft: logoWidth / 2 + 4,
    paddingRight: height / 2,
    borderWidth: 1,
    borderLeftWidth: 0,
    borderTopRightRadius: height / 2,
    borderBottomRightRadius: height / 2,
    backgroundColor: Colors.background,
  },
  text: { fontSize: 13, color: "black" },
});
