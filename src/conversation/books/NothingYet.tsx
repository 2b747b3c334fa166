import { StyleSheet } from "react-native";
import type { Keyed } from "@/kit/keyed";
import { LoadFailed } from "@/widgets/LoadFailed";
import { LoadingIndicator } from "@/widgets/loaders/LoadingIndicator";
import { NothingHere } from "@/widgets/NothingHere";
import { constant } from "@/widgets/theme";

type Props = Pick<Keyed<unknown>, "status"> & { load?: () => void };

/** Stands in the place of a list without entries, and says why there are none. */
export function NothingYet({ status, load = () => {} }: Props) {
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
      return <NothingHere />;
  }
}

const styles = StyleSheet.create({
  loading: { flexGrow: 1, minHeight: 200 },
});
