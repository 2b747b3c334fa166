import { StyleSheet } from "react-native";
import { SurfaceButton } from "@/widgets/buttons/SurfaceButton";
import { Text } from "@/widgets/Text";
import { Colors, constant, type } from "@/widgets/theme";

type Props = { text: string; isChosen: boolean; onPress: () => void };

/** A pill with the name of an album. */
export const NeomorphTextPressButton = ({ text, isChosen, onPress }: Props) => (
  <SurfaceButton
    accessibilityLabel={text}
    aria-selected={isChosen}
    hitSlop={{ top: 6, bottom: 6 }}
    style={[styles.pill, isChosen && styles.chosen]}
    onPress={onPress}
  >
    <Text numberOfLines={1} style={[styles.text, isChosen && styles.chosenText]}>
      {text}
    </Text>
  </SurfaceButton>
);

const styles = StyleSheet.create({
  pill: {
    minWidth: 100,
    height: 32,
    paddingHorizontal: 12,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 50,
  },
  chosen: { backgroundColor: Colors.kivTheme },
  text: { ...type.fs14, color: constant.LAYER_TWO_GRAY },
  chosenText: { color: constant.WHITE },
});
