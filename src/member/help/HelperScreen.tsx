import { StyleSheet, View } from "react-native";
import { goBack } from "@/kit/navigation";
import { useParams } from "@/kit/useParams";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { HtmlView } from "@/platform/html";
import { AudioFloatButton } from "@/shared/playerButton/AudioFloatButton";
import { Header } from "@/widgets/headers/Header";
import { ScrollView } from "@/widgets/scrolling";
import { Colors, space } from "@/widgets/theme";
import { MainHeader } from "./MainHeader";

/** The answer to one question. */
export function HelperScreen() {
  const { qna } = useParams<"Helper">();
  const { translations } = useTranslate();

  return (
    <View style={styles.page}>
      <Header
        themeColor={Colors.themeColor}
        title={translations["Member.HelpCenter.Title"]}
        goBack={goBack}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <MainHeader text={qna.question} style={styles.question} />
        <HtmlView html={qna.answer} css={answerCss} />
      </ScrollView>
      <AudioFloatButton />
    </View>
  );
}

const answerCss = `body { font-size: 16px; line-height: 1.7; color: ${Colors.darkText}; }`;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  content: { alignSelf: "center", width: "85.3%", paddingBottom: space.lg * 2 },
  question: { marginBottom: space.sm },
});
