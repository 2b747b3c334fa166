import { StyleSheet } from "react-native";
import { Icon } from "../Icon";
import { Press } from "../Press";
import { Text } from "../Text";
import { Colors, space, type } from "../theme";

type Props = { tagName: string; onRemoveTag: () => void };

/** A choice that a press takes back. */
export const TagItem = ({ tagName, onRemoveTag }: Props) => (
  <Press style={styles.tag} hitSlop={6} onPress={onRemoveTag}>
    <Icon name="x" size={14} color={Colors.darkText} />
    <Text style={styles.name}>{tagName}</Text>
  </Press>
);

const styles = StyleSheet.create({
  tag: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.xs,
    minHeight: 32,
    paddingHorizontal: space.sm,
    borderWidth: 1,
    borderColor: Colors.neomorph.dark,
    borderRadius: 4,
    backgroundColor: Colors.background,
  },
  name: { ...type.fs14, color: Colors.darkText },
});
