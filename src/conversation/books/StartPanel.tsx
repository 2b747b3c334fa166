import { Image, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import arrow from "@/assets/screen/Exam/up_arrow_icon.png";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { Spinner } from "@/widgets/loaders/Spinner";
import { Press } from "@/widgets/Press";
import { Text } from "@/widgets/Text";
import { colors, constant, space, type } from "@/widgets/theme";

type Props = { isLoading: boolean; hasFailed: boolean; onPress: () => void };

/** Lies at the foot of a book's page, and leads into the book. */
export function StartPanel({ isLoading, hasFailed, onPress }: Props) {
  const { translations } = useTranslate();
  const { bottom } = useSafeAreaInsets();

  return (
    <Press
      disabled={isLoading}
      style={[styles.panel, { paddingBottom: bottom + space.md }]}
      onPress={onPress}
    >
      <View style={styles.button}>
        {isLoading ? (
          <Spinner size={22} thickness={3} color={constant.WHITE} duration={1200} />
        ) : (
          <Image source={arrow} />
        )}
      </View>
      <Text style={styles.title}>{translations["Conversation.Book.StartLearning"]}</Text>
      {hasFailed && (
        <Text accessibilityRole="alert" style={styles.failure}>
          {translations["Alert.Content.NetError"]}
        </Text>
      )}
    </Press>
  );
}

const size = 40;

const styles = StyleSheet.create({
  panel: {
    alignItems: "center",
    gap: space.xs,
    paddingTop: size / 2 + space.sm,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: constant.WHITE,
    boxShadow: "0 -2px 8px #00000026",
  },
  button: {
    position: "absolute",
    top: -size / 2,
    alignSelf: "center",
    alignItems: "center",
    justifyContent: "center",
    width: size,
    height: size,
    borderRadius: size / 2,
    backgroundColor: constant.LAYER_TWO_BLUE,
  },
  title: { ...type.fs18B, color: constant.THEME_COLOR },
  failure: { ...type.fs14, textAlign: "center", color: colors.gray01 },
});
