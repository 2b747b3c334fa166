import { StyleSheet, View } from "react-native";
import { HtmlView } from "@/platform/html";

/** Takes presses only where it holds something to press: it would keep all swipes to itself. */
export const Html = ({ html }: { html: string }) => (
  <View style={!/<(a|video|audio|iframe)\b/i.test(html) && styles.still}>
    <HtmlView html={html} css={css} />
  </View>
);

/** The app keeps the distance to what stands around it. */
const css = `
body > :first-child { margin-top: 0; }
body > :last-child { margin-bottom: 0; }
`;

const styles = StyleSheet.create({ still: { pointerEvents: "none" } });
