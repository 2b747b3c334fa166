import { StyleSheet, View } from "react-native";
import { HtmlView } from "@/platform/html";
import { useOriginalText } from "../../useOriginalText";

type Props = {
  html: string;
  /** Written in the language of the exam, not in the learner's own. */
  isOriginal?: boolean;
};

/** Takes presses only where it holds something to press: it would keep all swipes to itself. */
export function Html({ html, isOriginal }: Props) {
  const original = useOriginalText();

  return (
    <View style={!/<(a|video|audio|iframe)\b/i.test(html) && styles.still}>
      {isOriginal ? (
        <HtmlView html={html} lang={original.lang} css={css + original.css} />
      ) : (
        <HtmlView html={html} css={css} />
      )}
    </View>
  );
}

/** The app keeps the distance to what stands around it. */
const css = `
body > :first-child { margin-top: 0; }
body > :last-child { margin-bottom: 0; }
`;

const styles = StyleSheet.create({ still: { pointerEvents: "none" } });
