import { StyleSheet, View } from "react-native";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { NeumorphismButton } from "./buttons/NeumorphismButton";
import { Text } from "./Text";
import { colors, constant, space, type } from "./theme";

type Props = {
  onRetry: () => void;
  /** What the notice says. Without it, the connection is blamed. */
  text?: string;
  themeColor?: string;
};

/** Shows instead of what could not be loaded, in the middle of the free room. */
export function LoadFailed({ onRetry, text, themeColor = constant.THEME_COLOR }: Props) {
  const { translations } = useTranslate();

  return (
    <View style={styles.notice}>
      <Text accessibilityRole="alert" style={styles.text}>
        {text ?? translations["Alert.Content.NetError"]}
      </Text>
      <NeumorphismButton
        text={translations["Common.TryAgain"]}
        neomorphStyle={styles.button}
        textStyle={[type.fs16B, { color: themeColor }]}
        onPress={onRetry}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    flexGrow: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: space.md,
    padding: space.lg,
  },
  text: { ...type.fs14, lineHeight: 20, textAlign: "center", color: colors.gray01 },
  button: { minWidth: 140, height: 44, borderRadius: 22, paddingHorizontal: space.lg },
});
