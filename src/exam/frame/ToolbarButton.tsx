import { StyleSheet } from "react-native";
import { NeumorphismImageButton } from "@/widgets/buttons/NeumorphismImageButton";

type Props = {
  /** What a screen reader says. */
  label: string;
  imgSource: number;
  /** Of a button that marks something. */
  isOn?: boolean;
  disabled?: boolean;
  onPress: () => void;
};

export const ToolbarButton = ({ label, isOn, ...button }: Props) => (
  <NeumorphismImageButton
    {...button}
    accessibilityRole={isOn === undefined ? "button" : "checkbox"}
    aria-checked={isOn}
    accessibilityLabel={label}
    width={40}
    height={40}
    hitSlop={{ top: 6, bottom: 6, left: 3, right: 3 }}
    neomorphStyle={styles.circle}
  />
);

const styles = StyleSheet.create({
  circle: {
    borderRadius: 40,
    shadowOffset: { width: 3, height: 3 },
    shadowOpacity: 0.65,
    shadowRadius: 5,
  },
});
