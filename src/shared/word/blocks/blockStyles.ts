import { StyleSheet } from "react-native";
import { constant, space, type } from "@/widgets/theme";

/** What all cards on a word's page have in common. */
export const blockStyles = StyleSheet.create({
  card: {
    marginTop: space.sm,
    borderWidth: 1,
    borderColor: "#9D9D9D1A",
    borderRadius: 5,
    backgroundColor: "white",
    boxShadow: "0 0 2px #9D9D9D66",
  },
  title: {
    ...type.fs16B,
    lineHeight: 24,
    marginTop: space.sm,
    marginBottom: space.sm,
    marginLeft: space.sm,
    marginRight: 20,
    color: constant.WORD_TITLE_TEXT_COLOR,
  },
  sentenceRow: {
    flexDirection: "row",
    marginTop: 4,
    marginBottom: space.sm,
    marginHorizontal: space.sm,
  },
  sentence: { fontSize: 16, lineHeight: 22, color: "#1A1A1A" },
  translation: { fontSize: 16, lineHeight: 22, marginTop: 4, color: "#7E7E7E" },
});
