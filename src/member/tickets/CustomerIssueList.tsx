import { useRef } from "react";
import { StyleSheet } from "react-native";
import type { View } from "react-native";
import { ScrollView } from "@/widgets/scrolling";
import { space } from "@/widgets/theme";
import type { Issue } from "./CustomerService";
import { IssueCard } from "./IssueCard";

type Props = {
  issues: Issue[];
  /** The thread that lies opened over the list, which then stands still. */
  openedID?: number;
  /** Gets the card as well, to measure where it is. */
  onOpen: (issue: Issue, card: View | null) => void;
};

/** The member's threads, one card each. */
export function CustomerIssueList({ issues, openedID, onOpen }: Props) {
  const cards = useRef(new Map<number, View | null>());

  return (
    <ScrollView
      scrollEnabled={openedID === undefined}
      contentContainerStyle={styles.list}
    >
      {issues.map((issue) => (
        <IssueCard
          key={issue.id}
          ref={(card) => void cards.current.set(issue.id, card)}
          issue={issue}
          isAway={issue.id === openedID}
          onPress={() => onOpen(issue, cards.current.get(issue.id) ?? null)}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { gap: space.lg, padding: space.page, paddingBottom: 100 },
});
