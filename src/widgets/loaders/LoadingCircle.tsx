import { StyleSheet, View } from "react-native";
import { Spinner } from "./Spinner";

/** Covers its parent while a request runs: nothing beneath can be touched. */
export const LoadingCircle = () => (
  <View style={styles.cover}>
    <View style={styles.place}>
      <Spinner size={40} thickness={3} color="#FF621D" duration={800} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: 1,
    backgroundColor: "#AAAAAA77",
    // The second half of a double click lands here. It would select texts of the page that comes next.
    userSelect: "none",
  },
  place: { top: "50%", alignItems: "center" },
});
