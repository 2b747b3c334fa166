import { StyleSheet, View } from "react-native";
import type { PromoteEvent } from "@/data/NotifyService";
import { inTwoLines } from "@/shared/events/inTwoLines";
import { Press } from "@/widgets/Press";
import { Surface } from "@/widgets/Surface";
import { Text } from "@/widgets/Text";
import { Colors, colors, constant, space, type } from "@/widgets/theme";
import { FadingLines } from "./FadingLines";

type Props = { event: PromoteEvent; onPress: () => void };

export const EventRow = ({ event, onPress }: Props) => (
  <Press accessibilityLabel={event.title ?? ""} style={styles.row} onPress={onPress}>
    <Surface style={styles.badge}>
      <Text style={styles.label}>{inTwoLines(event.iconText)}</Text>
    </Surface>
    <FadingLines>
      <View style={styles.lines}>
        <Text numberOfLines={1} style={styles.title}>
          {event.title}
        </Text>
        <Text numberOfLines={1} style={styles.duration}>
          {event.durationText}
        </Text>
      </View>
    </FadingLines>
  </Press>
);

const height = 60;

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    height,
    marginLeft: space.page,
    paddingLeft: 8,
    borderTopLeftRadius: height / 2,
    borderBottomLeftRadius: height / 2,
    backgroundColor: constant.WHITE,
  },
  badge: {
    width: 43,
    height: 43,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 21.5,
  },
  label: {
    fontSize: 12,
    lineHeight: 14,
    fontWeight: "bold",
    textAlign: "center",
    color: Colors.themeColor,
  },
  lines: { gap: 2 },
  title: { ...type.fs16, lineHeight: 22, color: Colors.darkText },
  duration: { ...type.fs14, lineHeight: 20, color: colors.gray01 },
});
