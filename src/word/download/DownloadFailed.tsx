import { StyleSheet, View } from "react-native";
import type { InstallFault } from "@/data/words/downloadWordBook";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { NeumorphismButton } from "@/widgets/buttons/NeumorphismButton";
import { Text } from "@/widgets/Text";
import { Colors, constant, space, type } from "@/widgets/theme";

type Props = { fault: InstallFault; onRetry: () => void };

/** Says why a book could not be installed, and offers another try. */
export function DownloadFailed({ fault, onRetry }: Props) {
  const { translations } = useTranslate();

  return (
    <View style={styles.block}>
      <Text accessibilityRole="alert" style={styles.notice}>
        {translations[texts[fault]]}
      </Text>
      <NeumorphismButton
        text={translations["Word.BookDetail.Download"]}
        neomorphStyle={styles.button}
        textStyle={styles.buttonText}
        onPress={onRetry}
      />
    </View>
  );
}

const texts = {
  connection: "Alert.Content.NetError",
  database: "Alert.Content.CannotConnectDatabase",
} as const;

const styles = StyleSheet.create({
  block: { alignItems: "center", gap: space.md },
  notice: { ...type.fs14, lineHeight: 20, textAlign: "center", color: Colors.themeColor },
  button: { minWidth: 160, height: 48, borderRadius: 24, paddingHorizontal: space.lg },
  buttonText: { ...type.fs16B, color: constant.THEME_COLOR },
});
