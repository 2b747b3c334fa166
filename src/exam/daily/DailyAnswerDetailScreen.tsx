import { Image, StyleSheet } from "react-native";
import close from "@/assets/screen/Exam/daily_answer_close.png";
import { goTo } from "@/kit/navigation";
import { usePage } from "@/kit/page";
import { useParams } from "@/kit/useParams";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { Press } from "@/widgets/Press";
import { ScrollView } from "@/widgets/scrolling";
import { ExplanationItemFive } from "../explanation/kinds/ExplanationItemFive";
import { LongModal } from "../LongModal";
import { PillButton } from "../PillButton";

/** The question of the day explained, with the way to the book that it comes from. */
export function DailyAnswerDetailScreen() {
  const { goBack } = usePage();
  const { translations } = useTranslate();
  const { product, question, answer, languageCode } =
    useParams<"DailyAnswerDetailScreen">();

  return (
    <LongModal cardStyle={styles.card} onElsewherePress={goBack}>
      <Press
        accessibilityLabel={translations["Alert.Title.Close"]}
        hitSlop={10}
        style={styles.close}
        onPress={goBack}
      >
        <Image source={close} />
      </Press>
      <ScrollView style={styles.question}>
        {question && (
          <ExplanationItemFive
            question={question}
            dailyProps={{ answer, languageCode }}
          />
        )}
      </ScrollView>
      {product && (
        <PillButton
          title={translations["Exam.Nav.Product"]}
          onPress={() => goTo("ExamBookDetailScreen", { bookData: product })}
        />
      )}
    </LongModal>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, paddingTop: 16, paddingBottom: 26 },
  close: { alignSelf: "flex-end", marginRight: 20 },
  question: { flex: 1 },
});
