import { StyleSheet, View } from "react-native";
import { useAppSelector } from "@/kit/store";
import { _filterJpWord } from "@/data/textTools";
import { SurfaceButton } from "@/widgets/buttons/SurfaceButton";
import { useRoomAcross } from "@/widgets/DeviceDimensions";
import { fittingSize } from "@/widgets/fittingSize";
import type { Room } from "@/widgets/fittingSize";
import { constant } from "@/widgets/theme";
import { ExamText } from "../ExamText";
import { isLowWindow } from "../isLowWindow";
import type { OptionProps } from "./CircleButton";

/** The options of a question as wide buttons. In a low window, letters and digits share lines. */
export function ExamButtonGroup({ option, selected, onPress }: OptionProps) {
  const languageCode = useAppSelector(
    (state) => state.examArea.examSettings.languageCode,
  );
  const room = { width: useRoomAcross() * 0.7 - 24, height: 52 };
  const hasColumns = isLowWindow && option.every(({ length }) => length === 1);

  return (
    <View
      accessibilityRole="radiogroup"
      style={[styles.list, hasColumns && styles.columns]}
    >
      {option.map((text, index) => (
        <SurfaceButton
          key={index}
          accessibilityRole="radio"
          accessibilityLabel={_filterJpWord(text)}
          aria-checked={index === selected}
          style={[
            styles.button,
            hasColumns && styles.inColumn,
            index === selected && styles.chosen,
          ]}
          onPress={() => onPress(text, index)}
        >
          <ExamText
            text={text}
            languageCode={languageCode}
            look={lookOf(text, room, index === selected)}
          />
        </SurfaceButton>
      ))}
    </View>
  );
}

function lookOf(text: string, room: Room, isChosen: boolean) {
  const fontSize = fittingSize(text, room, [24, 20, 17, 14]);
  return {
    fontSize,
    lineHeight: Math.round(fontSize * 1.2),
    textAlign: "center",
    color: isChosen ? constant.WHITE : constant.LAYER_ONE_BLUE,
  } as const;
}

const styles = StyleSheet.create({
  list: { alignItems: "center", gap: 20, paddingBottom: 20 },
  button: {
    alignItems: "center",
    justifyContent: "center",
    width: "70%",
    height: 60,
    paddingHorizontal: 12,
    borderRadius: 15,
    shadowOpacity: 0.65,
  },
  columns: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignSelf: "center",
    justifyContent: "space-between",
    gap: 12,
    width: "80%",
  },
  inColumn: { width: "47%", height: 48 },
  chosen: { backgroundColor: constant.LAYER_ONE_BLUE },
});
