import { StyleSheet } from "react-native";
import type { GestureResponderEvent } from "react-native";
import { NeumorphismButton } from "@/widgets/buttons/NeumorphismButton";

type Props = { color: string; onPress: (event: GestureResponderEvent) => void };

/** Opens the word of a row. */
export const PlusButton = ({ color, onPress }: Props) => (
  <NeumorphismButton
    text="+"
    hitSlop={{ top: 12, right: 12, bottom: 12, left: 4 }}
    width={40}
    height={40}
    borderRadius={50}
    fontSize={28}
    textStyle={[styles.plus, { color }]}
    pressInShadowOpacity={0.65}
    pressOutShadowOpacity={0.65}
    neomorphStyle={styles.button}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({
  button: { marginRight: 12, backgroundColor: "#F7F9F8" },
  plus: { fontWeight: "bold", transform: [{ translateX: 0.5 }, { translateY: -2 }] },
});
