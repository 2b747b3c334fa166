import { StyleSheet, View } from "react-native";
import { Text } from "../Text";
import { Colors, type } from "../theme";
import { ProgressRing } from "./ProgressRing";

type Props = {
  /** 0 to 1. */
  progress: number;
};

/** Tells how far a load has come, in the middle of its parent. */
export function LoadingProgress({ progress }: Props) {
  const percent = Math.round(progress * 100);

  return (
    <View
      accessibilityRole="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percent}
      style={styles.place}
    >
      <ProgressRing
        size={100}
        thickness={5}
        color={green}
        trackColor={Colors.neomorph.dark}
        progress={progress}
      >
        <Text style={styles.percent}>{percent}%</Text>
      </ProgressRing>
    </View>
  );
}

const green = "#25958C";

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: "center", justifyContent: "center" },
  percent: { ...type.fs20, color: green },
});
