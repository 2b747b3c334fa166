import { StyleSheet, View } from "react-native";
import type { ReactNode } from "react";
import Svg, { Line } from "react-native-svg";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { constant } from "@/widgets/theme";
import { ExplanationTitle } from "./ExplanationTitle";
import { Html } from "./Html";
import { Replay } from "./Replay";

type Props = {
  /** The recording. */
  audio?: string;
  /** What it says, and the translation. HTML. */
  script?: string;
  translation?: string;
};

/** A recording to be heard again and read. */
export function ScriptBox({ audio, script, translation }: Props) {
  const { translations } = useTranslate();
  if (!audio && !script && !translation) return null;

  return (
    <View style={styles.section}>
      <View style={styles.title}>
        <ExplanationTitle title={translations["Exam.Explantaion.Title.Dialog"]} />
        <Replay address={audio} />
      </View>
      {(script || translation) && (
        <TwoTexts
          upper={script ? <Html html={script} /> : null}
          lower={translation ? <Html html={translation} /> : null}
        />
      )}
    </View>
  );
}

/** A text in a frame, and below a dashed line what explains it. */
export const TwoTexts = ({ upper, lower }: { upper: ReactNode; lower: ReactNode }) => (
  <View style={styles.box}>
    {upper}
    {upper && lower ? <DashedLine /> : null}
    {lower}
  </View>
);

export const DashedLine = () => (
  <Svg width="100%" height={1} aria-hidden>
    <Line
      x2="100%"
      y1={0.5}
      y2={0.5}
      stroke={constant.LAYER_THREE_BLUE}
      strokeDasharray={[10, 15]}
    />
  </Svg>
);

const styles = StyleSheet.create({
  section: { gap: 12, paddingTop: 12, paddingHorizontal: 20 },
  title: { flexDirection: "row", alignItems: "center", gap: 9 },
  box: {
    gap: 15,
    paddingVertical: 15,
    paddingHorizontal: 12,
    borderWidth: 2,
    borderRadius: 8,
    borderColor: constant.LAYER_THREE_BLUE,
  },
});
