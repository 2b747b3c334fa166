import { StyleSheet } from "react-native";
import { useParams } from "@/kit/useParams";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { HtmlView } from "@/platform/html";
import { PageWithPlayer } from "@/shared/playerButton/PageWithPlayer";
import { ScrollView } from "@/widgets/scrolling";
import { Colors, space } from "@/widgets/theme";
import { MainHeader } from "./MainHeader";

/** The answer to one question. */
export function HelperScreen() {
  const { qna } = useParams<"Helper">();
  const { translations } = useTranslate();

  return (
    <PageWithPlayer title={translations["Member.HelpCenter.Title"]}>
      <ScrollView contentContainerStyle={styles.content}>
        <MainHeader text={qna.question} style={styles.question} />
        <HtmlView html={qna.answer} css={answerCss} />
      </ScrollView>
    </PageWithPlayer>
  );
}

const answerCss = `body { font-size: 16px; line-height: 1.7; color: ${Colors.darkText}; }`;

const styles = StyleSheet.create({
  content: { alignSelf: "center", width: "85.3%", paddingBottom: space.lg * 2 },
  question: { marginBottom: space.sm },
});
