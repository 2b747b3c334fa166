import { useRef } from "react";
import { StyleSheet } from "react-native";
import type { View } from "react-native";
import { FlatList } from "@/widgets/scrolling";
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
    <FlatList
      data={issues}
      keyExtractor={({ id }) => String(id)}
      scrollEnabled={openedID === undefined}
      contentContainerStyle={styles.list}
      renderItem={({ item: issue }) => (
        <IssueCard
          ref={(card) => void cards.current.set(issue.id, card)}
          issue={issue}
          isAway={issue.id === openedID}
          onPress={() => onOpen(issue, cards.current.get(issue.id) ?? null)}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  list: { gap: space.lg, padding: space.page, paddingBottom: 100 },
});
