import { StyleSheet, View } from "react-native";
import { useAppDispatch, useAppSelector } from "@/kit/store";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { NeumorphismButton } from "@/widgets/buttons/NeumorphismButton";
import { Press } from "@/widgets/Press";
import { Text } from "@/widgets/Text";
import { Colors, constant, type } from "@/widgets/theme";
import { ExamText } from "../ExamText";
import { offersNext, offersPrevious } from "../taking/paging";
import { actions } from "../taking/state";
import type { PageProps } from "./pages";
import { QuestionPicture } from "./QuestionPicture";

/** Introduces a part of the exam. */
export function ItemPart({ question }: PageProps<"Part">) {
  const dispatch = useAppDispatch();
  const { translations } = useTranslate();
  const exam = useAppSelector(({ examArea }) => examArea);
  const { languageCode } = exam.examSettings;
  const { part, article, image_url } = question;

  return (
    <View style={styles.page}>
      <ExamText text={part} languageCode={languageCode} look={titleLook} />
      <ExamText text={article} languageCode={languageCode} />
      {image_url ? <QuestionPicture uri={image_url} /> : null}
      <View style={styles.buttons}>
        {offersPrevious(exam) && (
          <Press
            style={styles.button}
            onPress={() => dispatch(actions.previousQuestion())}
          >
            <Text style={[type.fs18B, styles.previous]}>
              {translations["Exam.ExamItem.PreviousButton"]}
            </Text>
          </Press>
        )}
        {offersNext(exam) && (
          <NeumorphismButton
            text={translations["Exam.ExamItem.NextButton"]}
            neomorphStyle={[styles.button, styles.nextButton]}
            textStyle={[type.fs18B, { color: Colors.darkText }]}
            onPress={() => dispatch(actions.nextQuestion())}
          />
        )}
      </View>
    </View>
  );
}

const titleLook = {
  fontSize: 16,
  lineHeight: 22,
  fontWeight: "bold",
  color: constant.LAYER_ONE_BLUE,
} as const;

const styles = StyleSheet.create({
  page: { gap: 10, paddingVertical: 30, paddingHorizontal: 20 },
  buttons: { flexDirection: "row", marginTop: 40 },
  button: {
    alignItems: "center",
    justifyContent: "center",
    minWidth: 90,
    minHeight: 44,
    paddingHorizontal: 10,
    borderRadius: 7,
  },
  previous: { color: "#999999" },
  nextButton: { marginLeft: "auto", shadowOpacity: 0.65 },
});
