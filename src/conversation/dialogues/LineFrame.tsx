import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { DialogueLine } from "@/data/client/conversation";
import { Text } from "@/widgets/Text";
import { colors, space } from "@/widgets/theme";
import { Avatar } from "./Avatar";

type Props = Pick<DialogueLine, "character" | "color"> & {
  /** Stands on the right, which is the learner's side. */
  isMain: boolean;
  /** The line before is by the same character. */
  isContinue: boolean;
  children: ReactNode;
};

/** Places a line of a dialogue beside its speaker. */
export const LineFrame = ({ character, color, isMain, isContinue, children }: Props) => (
  <View style={[styles.row, isMain && styles.mirrored]}>
    {color && (isContinue ? <View style={styles.noDot} /> : <Avatar color={color} />)}
    <View style={[styles.line, isMain && styles.right]}>
      {Boolean(character) && !isContinue && <Text style={styles.name}>{character}</Text>}
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    gap: space.sm,
    marginBottom: 12,
    paddingHorizontal: space.page,
  },
  mirrored: { flexDirection: "row-reverse" },
  noDot: { width: 30 },
  line: { flexShrink: 1, alignItems: "flex-start", gap: space.xs },
  right: { alignItems: "flex-end" },
  name: { fontSize: 13, color: colors.gray01 },
});
