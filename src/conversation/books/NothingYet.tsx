import { StyleSheet } from "react-native";
import type { Keyed } from "@/kit/keyed";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { LoadFailed } from "@/widgets/LoadFailed";
import { LoadingIndicator } from "@/widgets/loaders/LoadingIndicator";
import { Text } from "@/widgets/Text";
import { colors, constant, space, type } from "@/widgets/theme";

type Props = Pick<Keyed<unknown>, "status"> & { load?: () => void };

/** Stands in the place of a list without entries, and says why there are none. */
export function NothingYet({ status, load = () => {} }: Props) {
  const { translations } = useTranslate();

  switch (status) {
    case "loading":
      return (
        <LoadingIndicator
          themeColor={constant.LAYER_TWO_BLUE}
          containerStyle={styles.loading}
        />
      );
    case "failed":
      return <LoadFailed onRetry={load} />;
    case "ready":
      return <Text style={styles.none}>{translations["Member.Custom.NoInfo"]}</Text>;
  }
}

const styles = StyleSheet.create({
  loading: { height: 200 },
  none: { ...type.fs14, padding: space.lg, textAlign: "center", color: colors.gray01 },
});
