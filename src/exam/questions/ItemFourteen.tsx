import { StyleSheet, View } from "react-native";
import { useAppSelector } from "@/kit/store";
import { ExamText } from "../ExamText";
import { themeConfig } from "../themeConfig";
import { TextAnswers } from "./Answers";
import type { PageProps } from "./pages";
import { PicturePage } from "./PicturePage";

/** A picture with a question below it, and options. */
export function ItemFourteen({ question }: PageProps<"14">) {
  const languageCode = useAppSelector(
    (state) => state.examArea.examSettings.languageCode,
  );

  return (
    <PicturePage picture={question.image_url}>
      <View style={styles.text}>
        <ExamText
          text={question.article}
          languageCode={languageCode}
          look={themeConfig.articleText}
        />
      </View>
      <TextAnswers question={question} options={question.options} />
    </PicturePage>
  );
}

const styles = StyleSheet.create({ text: { paddingHorizontal: 30 } });
