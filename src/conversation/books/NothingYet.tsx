import { StyleSheet } from "react-native";
import type { Answer } from "@/kit/useLoaded";
import { LoadState } from "@/widgets/LoadState";
import { NothingHere } from "@/widgets/NothingHere";
import { constant } from "@/widgets/theme";

/** Stands in the place of a list without entries, and says why there are none. */
export const NothingYet = ({ of: answer }: { of: Answer<unknown> }) =>
  answer.data ? (
    <NothingHere />
  ) : (
    <LoadState
      of={answer}
      themeColor={constant.LAYER_TWO_BLUE}
      loadingStyle={styles.loading}
    />
  );

const styles = StyleSheet.create({
  loading: { flexGrow: 1, minHeight: 200 },
});
