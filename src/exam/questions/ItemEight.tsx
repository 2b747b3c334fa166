import { StyleSheet, View } from "react-native";
import star from "@/assets/screen/ExamArea/star.png";
import { ConvertRNTextToImage } from "@/widgets/markup/ConvertRNTextToImage";
import { Colors } from "@/widgets/theme";
import { useOriginalText } from "../useOriginalText";
import { ButtonAnswers } from "./Answers";
import type { PageProps } from "./pages";

/** Words to be put in order. The star marks the place of the one that is asked for. */
export function ItemEight({ question }: PageProps<"8">) {
  const { lang } = useOriginalText();
  return (
    <View style={styles.page}>
      <View style={styles.text}>
        <ConvertRNTextToImage
          text={question.question}
          keyword="{star}"
          imageSource={star}
          lang={lang}
          textStyle={styles.letters}
        />
      </View>
      <ButtonAnswers question={question} options={question.options} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 40, paddingTop: 40, paddingBottom: 20 },
  text: { alignSelf: "center", width: "90%" },
  letters: { fontSize: 20, lineHeight: 32, color: Colors.darkText },
});
