import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Icon } from "../Icon";
import { Press } from "../Press";
import { Text } from "../Text";
import { Colors, constant, space, type } from "../theme";

/*
 * What sheets with options are made of: a title, a row for each option, and two buttons.
 */

type TitleProps = { text: string; color?: string; isLarge?: boolean };

export const ChoiceTitle = ({ text, color, isLarge }: TitleProps) => (
  <Text
    accessibilityRole="header"
    style={[styles.title, isLarge && type.fs20B, { color }]}
  >
    {text}
  </Text>
);

type MarkProps = { isTicked: boolean; color?: string };

/** At the right end of an option. */
export const ChoiceMark = ({ isTicked, color = constant.BLACK }: MarkProps) => (
  <Icon
    name={isTicked ? "check-circle" : "circle"}
    size={20}
    color={isTicked ? color : "#777777"}
  />
);

type ButtonsProps = {
  cancelText: string;
  confirmText: string;
  color?: string;
  onCancel: () => void;
  onConfirm: () => void;
};

export function ChoiceButtons({
  cancelText,
  confirmText,
  color = constant.BLACK,
  onCancel,
  onConfirm,
}: ButtonsProps) {
  const { bottom } = useSafeAreaInsets();
  const button = [styles.button, { borderColor: color }];

  return (
    <View style={[styles.buttons, { marginBottom: bottom + space.md }]}>
      <Press hitSlop={4} style={button} onPress={onCancel}>
        <Text style={[type.fs16B, { color }]}>{cancelText}</Text>
      </Press>
      <Press hitSlop={4} style={[button, { backgroundColor: color }]} onPress={onConfirm}>
        <Text style={[type.fs16B, { color: constant.WHITE }]}>{confirmText}</Text>
      </Press>
    </View>
  );
}

export const choiceStyles = StyleSheet.create({
  options: { flex: 1, marginTop: 12 },
  option: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 44,
    marginHorizontal: 25,
    paddingVertical: 12,
  },
  name: { ...type.fs16, flex: 1, color: Colors.darkText },
  line: { height: 1, marginHorizontal: 22, backgroundColor: "#EAEAEA" },
});

const styles = StyleSheet.create({
  title: {
    ...type.fs16B,
    paddingVertical: 20,
    paddingHorizontal: 25,
    textAlign: "center",
    borderBottomWidth: 1,
    borderBottomColor: "#CACACA",
  },
  buttons: { flexDirection: "row", gap: 10, marginTop: 16, marginHorizontal: 25 },
  button: {
    flex: 1,
    height: 36,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 25,
  },
});
