import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { Text } from "@/widgets/Text";
import { Colors, space } from "@/widgets/theme";
import { countDownTo } from "@/widgets/time";

type Props = {
  /** The local end, "YYYY-MM-DD HH:mm:ss". */
  timeLimit: string;
  themeColor?: string;
};

/** How long an activity still runs. */
export function PageCountdownDisplay({
  timeLimit,
  themeColor = Colors.themeColor,
}: Props) {
  const { translations } = useTranslate();

  return (
    <View style={styles.page}>
      <Text style={{ color: themeColor }}>
        {translations["Homepage.Component.EventCountdown"]}
      </Text>
      <CountDownDisplayer toDate={timeLimit} themeColor={themeColor} />
    </View>
  );
}

function CountDownDisplayer({
  toDate,
  themeColor,
}: {
  toDate: string;
  themeColor: string;
}) {
  const { translations } = useTranslate();
  const [, draw] = useState({});

  // Nobody sees it tick behind another screen.
  useFocusEffect(
    useCallback(() => {
      draw({});
      const timer = setInterval(() => draw({}), 1000);
      return () => clearInterval(timer);
    }, []),
  );

  const { days, hours, minutes, seconds } = countDownTo(toDate);
  const parts: [number, string][] = [
    [days, translations["Homepage.Component.TimeUnit.Day"]],
    [hours, translations["Homepage.Component.TimeUnit.Hour"]],
    [minutes, translations["Homepage.Component.TimeUnit.Minute"]],
    [seconds, translations["Homepage.Component.TimeUnit.Second"]],
  ];

  return (
    <View style={styles.parts}>
      {parts.map(([number, unit]) => (
        <Digits key={unit} number={number} unit={unit} themeColor={themeColor} />
      ))}
    </View>
  );
}

type DigitsProps = { number: number; unit: string; themeColor: string };

const Digits = ({ number, unit, themeColor }: DigitsProps) => (
  <View style={styles.digits}>
    {/* An end that is past, or no date, reads as zero. */}
    {[...String(Math.max(0, number || 0)).padStart(2, "0")].map((digit, index) => (
      <Text key={index} style={styles.digit}>
        {digit}
      </Text>
    ))}
    <Text style={[styles.unit, { color: themeColor }]}>{unit}</Text>
  </View>
);

const styles = StyleSheet.create({
  page: {
    flexDirection: "row",
    // On small phones the name stands above.
    flexWrap: "wrap",
    justifyContent: "center",
    alignItems: "center",
    columnGap: 8,
    rowGap: 4,
    paddingHorizontal: space.page,
  },
  parts: { flexDirection: "row", alignItems: "center", gap: 6 },
  digits: { flexDirection: "row", alignItems: "center", gap: 0.82 },
  digit: {
    width: 11.7,
    height: 17,
    lineHeight: 17,
    borderRadius: 2,
    overflow: "hidden",
    textAlign: "center",
    fontSize: 12,
    color: "white",
    backgroundColor: "#4D4D4D",
  },
  unit: { marginLeft: 3, fontSize: 12 },
});
