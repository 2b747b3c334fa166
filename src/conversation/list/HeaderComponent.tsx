import { StyleSheet, View } from "react-native";
import { SurfaceButton } from "@/widgets/buttons/SurfaceButton";
import { Text } from "@/widgets/Text";
import { constant, space, type } from "@/widgets/theme";
import { displayTypes } from "./displayTypes";

export const headerHeight = 60;

type Props = {
  displayTypeIndex: number;
  changeDisplayType: () => void;
  /** The name of the study language; its first letter stands for it. */
  language: string;
  /** What can be practised with the list. */
  practice: string;
  startPractice: () => void;
};

/** Stands above a list: what to show of it, and the way to practise it. */
export function HeaderComponent({
  displayTypeIndex,
  changeDisplayType,
  language,
  practice,
  startPractice,
}: Props) {
  const shown = displayTypes[displayTypeIndex];
  const look = (isShown: boolean) => [styles.text, isShown && styles.shown];

  return (
    <View style={styles.row}>
      <SurfaceButton
        accessibilityLabel={`中 / ${language.slice(0, 1)}`}
        style={styles.button}
        onPress={changeDisplayType}
      >
        <Text>
          <Text style={look(shown !== "original")}>中</Text>
          <Text style={look(shown === "all")}> / </Text>
          <Text style={look(shown !== "translate")}>{language.slice(0, 1)}</Text>
        </Text>
      </SurfaceButton>
      <SurfaceButton
        accessibilityLabel={practice}
        style={styles.button}
        onPress={startPractice}
      >
        <Text style={[styles.text, styles.shown]}>{practice}</Text>
      </SurfaceButton>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    height: headerHeight,
    paddingHorizontal: space.page,
    backgroundColor: constant.BACKGROUND_COLOR,
  },
  button: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    minWidth: 96,
    height: 44,
    paddingHorizontal: space.md,
    borderRadius: 22,
  },
  text: { ...type.fs16, fontWeight: "200", color: constant.LAYER_TWO_GRAY },
  shown: { fontWeight: "500", color: constant.THEME_COLOR },
});
