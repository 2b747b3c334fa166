import { StyleSheet, View } from "react-native";
import { Press } from "../Press";
import { Text } from "../Text";
import { Colors } from "../theme";

type Props = {
  textLeft: string;
  /** Without it the left one has the whole bar. */
  textRight?: string;
  fontSize?: number;
  textColor?: string;
  lineColor?: string;
  marginTop?: number;
  /** Greys the right text. A press still counts: the screen tells what is missing. */
  disabled?: boolean;
  leftDisabled?: boolean;
  leftFunction?: () => void;
  rightFunction?: () => void;
};

/** The choices at the foot of a dialog, a form or a page. */
export function Bottom({
  textLeft,
  textRight,
  fontSize,
  textColor,
  lineColor = Colors.neomorph.dark,
  marginTop,
  disabled,
  leftDisabled,
  leftFunction,
  rightFunction,
}: Props) {
  const look = { fontSize, color: textColor };

  return (
    <View style={[styles.bar, { marginTop, borderTopColor: lineColor }]}>
      <Press style={styles.half} onPress={leftFunction}>
        <Text style={[look, leftDisabled && styles.greyed]}>{textLeft}</Text>
      </Press>
      {textRight && (
        <>
          <View style={[styles.divider, { backgroundColor: lineColor }]} />
          <Press style={styles.half} onPress={rightFunction}>
            <Text style={[look, disabled && styles.greyed]}>{textRight}</Text>
          </Press>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: "row", alignItems: "center", height: 60, borderTopWidth: 1 },
  half: { flex: 1, alignSelf: "stretch", alignItems: "center", justifyContent: "center" },
  divider: { width: 1, height: 35 },
  greyed: { color: "#DDDDDD" },
});
