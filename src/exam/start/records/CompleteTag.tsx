import { StyleSheet, View } from "react-native";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { Text } from "@/widgets/Text";

/** Says beside a round that it was gone through to its last question. */
export function CompleteTag({ roundName }: { roundName: string }) {
  const { translations } = useTranslate();

  return (
    <View style={styles.tag}>
      <View style={styles.tail} />
      <Text style={styles.text}>
        {roundName}
        {translations["Exam.Chapter.Complete"]}
      </Text>
    </View>
  );
}

const color = "#0B427A";

const styles = StyleSheet.create({
  tag: { flexDirection: "row", alignItems: "center", flexShrink: 1 },
  /** Points at the round's name. */
  tail: {
    borderTopWidth: 5,
    borderBottomWidth: 5,
    borderRightWidth: 7,
    borderTopColor: "transparent",
    borderBottomColor: "transparent",
    borderRightColor: color,
  },
  text: {
    flexShrink: 1,
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 2.5,
    fontSize: 13,
    fontWeight: "bold",
    color: "white",
    backgroundColor: color,
  },
});
