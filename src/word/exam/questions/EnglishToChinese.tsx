import { StyleSheet, View } from "react-native";
import { languageCodes, languageTags } from "@/data/languageCodes";
import { useRoomAcross } from "@/widgets/DeviceDimensions";
import { largestSize } from "@/widgets/fittingSize";
import { JapaneseText } from "@/widgets/markup/JapaneseText";
import {
  replacePhonetic,
  replacePhoneticOrigin,
} from "@/widgets/phonetics/replacePhonetic";
import { Text } from "@/widgets/Text";
import { Colors, constant } from "@/widgets/theme";
import { ChoiceQuestion } from "./ChoiceQuestion";
import type { QuestionProps } from "./QuestionProps";
import { splitQuestion } from "./splitQuestion";

/** What does this word mean? */
export function EnglishToChinese(props: QuestionProps) {
  const [word, phonetic] = splitQuestion(props.question.question);
  const room = { width: useRoomAcross() * 0.76, height: 80 };

  return (
    <ChoiceQuestion {...props}>
      <View style={styles.box}>
        {props.languageCode === languageCodes.LANGUAGE_CODE_JAPAN ? (
          <>
            <JapaneseText text={word} fontSize={32} textAlign="center" />
            <JapaneseText
              text={phonetic}
              fontSize={18}
              color={constant.LAYER_ONE_GRAY}
              textAlign="center"
            />
          </>
        ) : (
          <>
            <Text
              lang={languageTags[props.languageCode]}
              numberOfLines={2}
              style={[
                styles.word,
                { fontSize: largestSize(word, room, [32, 26, 22, 18, 15]) },
              ]}
            >
              {word}
            </Text>
            {props.languageCode === languageCodes.LANGUAGE_CODE_ENGLISH
              ? replacePhonetic(phonetic, undefined, room.width)
              : replacePhoneticOrigin(phonetic)}
          </>
        )}
      </View>
    </ChoiceQuestion>
  );
}

const styles = StyleSheet.create({
  box: { width: "76%", alignItems: "center", gap: 8 },
  word: { fontWeight: "700", textAlign: "center", color: Colors.darkText },
});
