import { StyleSheet, View } from "react-native";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { ExplanationTitle } from "./ExplanationTitle";
import { Html } from "./Html";
import { Replay } from "./Replay";
import { TwoTexts } from "./TwoTexts";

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
          upper={script ? <Html html={script} isOriginal /> : null}
          lower={translation ? <Html html={translation} /> : null}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12, paddingTop: 12, paddingHorizontal: 20 },
  title: { flexDirection: "row", alignItems: "center", gap: 9 },
});
