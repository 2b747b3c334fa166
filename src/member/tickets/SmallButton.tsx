import { StyleSheet } from "react-native";
import { NeumorphismButton } from "@/widgets/buttons/NeumorphismButton";
import { space } from "@/widgets/theme";

type Props = { text: string; onPress: () => void };

/** Stands within a message, or below one. */
export const SmallButton = ({ text, onPress }: Props) => (
  <NeumorphismButton
    text={text}
    height={28}
    borderRadius={10}
    fontSize={16}
    pressOutShadowOpacity={0.65}
    pressInShadowOpacity={0.65}
    neomorphStyle={styles.button}
    hitSlop={8}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({
  button: { minWidth: 96, paddingHorizontal: space.sm },
});
