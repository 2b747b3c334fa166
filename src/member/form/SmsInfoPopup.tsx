import { Platform, StyleSheet, View } from "react-native";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useModalFocus } from "@/platform/modalFocus";
import { useBackOverPage } from "@/widgets/hooks/useBackOverPage";
import { Icon } from "@/widgets/Icon";
import { Press } from "@/widgets/Press";
import { Text } from "@/widgets/Text";
import { Colors, constant, space } from "@/widgets/theme";

type Props = { open: boolean; onClose?: () => void };

/** Helps whoever waits for a code. It reads the same in every interface language. */
export function SmsInfoPopup({ open, onClose }: Props) {
  const { translations } = useTranslate();
  const layer = useModalFocus(open);
  useBackOverPage(open, onClose);

  if (!open) return null;
  return (
    <View {...layer} role="dialog" style={styles.screen}>
      <Press aria-hidden style={StyleSheet.absoluteFill} onPress={onClose} />
      <View style={styles.card}>
        {onClose && (
          <Press
            accessibilityLabel={translations["Alert.Title.Close"]}
            hitSlop={10}
            style={styles.close}
            onPress={onClose}
          >
            <Icon name="x-circle" size={25} color={constant.LAYER_THREE_GRAY} />
          </Press>
        )}
        {lines.map((line) => (
          <Text key={line} lang="zh-TW" style={styles.line}>
            {line}
          </Text>
        ))}
        {hints.map((hint) => (
          <Text key={hint} lang="zh-TW" style={styles.hint}>
            {hint}
          </Text>
        ))}
      </View>
    </View>
  );
}

const isAndroid = Platform.OS === "android";

const lines = isAndroid
  ? [
      "請確認是否有看到倒數數字，若有看到還是沒收到簡訊，請您檢查是否簡訊已被歸類到垃圾信件箱裡。 ",
    ]
  : ["請確認是否有看到倒數數字， ", "若有看到還是沒收到簡訊請確認以下資訊： "];

const hints = isAndroid
  ? []
  : [
      "1.簡訊被判定為廣告訊息：請確認您的手機是否有安裝「電話辨識APP」，若有設定至黑名單，請解除封鎖，避免簡訊接收失敗。 ",
      "2.手機門號設定「拒收企業簡訊」之功能：各電信業者皆有提供「拒收企業簡訊」之服務，建議與所屬電信業者確認。 ",
      "3.手機「勿擾模式」會導致簡訊接收失敗：請調整手機設定。 ",
      "4.手機儲存空間已滿，故無法接收簡訊：請重新開機並確認手機儲存空間。 ",
    ];

const styles = StyleSheet.create({
  screen: {
    ...StyleSheet.absoluteFill,
    zIndex: 1,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "rgba(0, 0, 0, 0.6)",
  },
  card: {
    width: "90%",
    gap: space.xs,
    padding: space.page,
    borderRadius: 16,
    backgroundColor: constant.WHITE,
  },
  close: { alignSelf: "flex-end" },
  line: { fontSize: 16, lineHeight: 24, color: Colors.darkText },
  hint: { fontSize: 14, lineHeight: 21, color: Colors.darkText },
});
