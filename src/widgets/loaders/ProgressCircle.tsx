import { StyleSheet, View } from "react-native";
import { Spinner } from "./Spinner";

/** Stands in for a list while it loads. */
export const ProgressCircle = () => (
  <View style={styles.row}>
    <Spinner size={100} thickness={5} color="#25958C" duration={1800} />
  </View>
);

const styles = StyleSheet.create({ row: { width: "100%", alignItems: "center" } });
