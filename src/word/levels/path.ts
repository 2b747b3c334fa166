import { StyleSheet } from "react-native";
import { constant, space } from "@/widgets/theme";

/** The levels stand along a line, each with its texts beside it. */
export const path = StyleSheet.create({
  row: { flexDirection: "row" },
  stop: { width: "50%", alignItems: "center" },
  line: { width: 2, height: 65, backgroundColor: constant.WHITE },
  texts: { width: "50%", justifyContent: "center", paddingLeft: space.sm },
});
