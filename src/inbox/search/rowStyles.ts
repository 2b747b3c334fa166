import { StyleSheet } from "react-native";
import { Colors, space } from "@/widgets/theme";

/** The rows of all three pages below the search field. */
export const rowStyles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", marginHorizontal: space.page },
  line: { borderBottomWidth: 1, borderBottomColor: Colors.neomorph.dark },
});
