/*
 * Draws one thread as a white front with subject and date, and below it a footer with the button
 * that opens it. The front and its box style are exported apart from the card, so the same front
 * can be drawn outside the list. While the thread lies open, front and footer turn invisible but
 * keep their place.
 */
import { StyleSheet, View } from "react-native";
import type { Ref } from "react";
import { localTime } from "@/data/clock";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { Text } from "@/widgets/Text";
import { Colors, colors, constant, space, type } from "@/widgets/theme";
import type { Issue } from "./CustomerService";
import { SmallButton } from "./SmallButton";

type Props = {
  issue: Issue;
  /** It lies opened over the list. */
  isAway: boolean;
  /**
   * Points at the front alone, without the footer, so measuring it gives the box that `cardFace`
   * styles. That view isn't collapsable, as Android could otherwise drop it from the native tree
   * and leave nothing to measure.
   */
  ref?: Ref<View>;
  /**
   * Called by the button in the footer; the front itself takes no presses.
   */
  onPress: () => void;
};

/** A thread in the list: its subject, whether it waits for a reply, and the way in. */
export function IssueCard({ issue, isAway, ref, onPress }: Props) {
  const { translations } = useTranslate();
  const { state, unreadNum } = issue;

  return (
    <View style={styles.item}>
      <View ref={ref} collapsable={false} style={[cardFace, isAway && styles.away]}>
        <IssueFace issue={issue} />
      </View>
      <View style={[styles.footer, isAway && styles.away]}>
        {state === "wait" && (
          <Text style={styles.state}>{translations["Member.Custom.WaitReply"]}</Text>
        )}
        <View>
          <SmallButton text={translations["Member.Custom.ViewReply"]} onPress={onPress} />
          {unreadNum > 0 && (
            <View style={styles.badge}>
              <Text style={styles.badgeText}>{unreadNum}</Text>
            </View>
          )}
        </View>
      </View>
    </View>
  );
}

/** What stands on the card's front. */
export function IssueFace({ issue }: { issue: Issue }) {
  const { translations } = useTranslate();

  return (
    <>
      <Text numberOfLines={1} style={styles.title}>
        {`${translations["Member.Custom.Title"]}：${issue.title}`}
      </Text>
      <Text numberOfLines={1} style={styles.date}>
        {`${translations["Member.Custom.Date"]}：${localTime(new Date(issue.createDate))}`}
      </Text>
    </>
  );
}

export const cardFace = {
  gap: space.sm,
  padding: space.md,
  borderRadius: 12,
  backgroundColor: constant.WHITE,
} as const;

/**
 * `away` uses opacity because removing the views would shift the cards below. The badge overlaps
 * the button's corner by 9 points, and without `pointerEvents` set to none it would catch presses
 * meant for the button.
 */
const styles = StyleSheet.create({
  item: { gap: space.md },
  away: { opacity: 0 },
  title: { ...type.fs16, lineHeight: 24, color: Colors.darkText },
  date: { ...type.fs14, lineHeight: 20, color: colors.gray01 },
  footer: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "flex-end",
    gap: space.md,
  },
  state: { ...type.fs14, color: Colors.themeColor },
  badge: {
    position: "absolute",
    top: -9,
    right: -9,
    minWidth: 18,
    height: 18,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 9,
    backgroundColor: Colors.themeColor,
    pointerEvents: "none",
  },
  badgeText: { fontSize: 12, lineHeight: 16, color: constant.WHITE },
});
