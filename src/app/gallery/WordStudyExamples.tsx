import { StyleSheet, View } from "react-native";
import { SelectBar } from "@/word/cloud/SelectBar";
import { TestButton } from "@/word/exam/questions/TestButton";
import { ProgressBar } from "@/word/levels/ProgressBar";
import {
  replacePhonetic,
  replacePhoneticOrigin,
} from "@/widgets/phonetics/replacePhonetic";
import { Example, Section } from "./Section";

const options = [
  "to change trains or buses",
  "讓人覺得舒服自在的；（生活）寬裕的",
  "Geschwindigkeitsbegrenzung",
  "การเปลี่ยนรถไฟหรือรถประจำทางระหว่างทาง",
];
const japaneseOptions = [
  "《食-た》べる",
  "《電車-でんしゃ》やバスを《途中-とちゅう》で《乗-の》り《換-か》える",
];

export const WordStudyExamples = () => (
  <>
    <Section title="Phonetics">
      <Example name="signs">{replacePhonetic("rɪˈspɑnsəbl̩ / ˈfɝnɪtʃɚ")}</Example>
      <Example name="small">{replacePhonetic("ˈdɛdˌlaɪn", 0.23)}</Example>
      <Example name="a sign without an outline">{replacePhonetic("vwalą")}</Example>
      <Example name="plain">{replacePhoneticOrigin("əˈtʃiːv")}</Example>
    </Section>
    <Section title="Words learned" isColumn>
      <ProgressBar words={40} wordsLearned={13} />
      <ProgressBar words={5000} wordsLearned={5000} />
      <ProgressBar words={0} wordsLearned={0} />
    </Section>
    <Section title="Languages of the ranking" isColumn>
      <SelectBar />
    </Section>
    <Section title="Choices of a question" isColumn>
      <View style={styles.choices}>
        {[...options, ...japaneseOptions].map((text, index) => (
          <TestButton
            key={text}
            text={text}
            isJapanese={japaneseOptions.includes(text)}
            isAnswered={index < 2}
            isChosen={index === 1}
            isRight={index === 0}
            onPress={() => {}}
          />
        ))}
      </View>
    </Section>
  </>
);

const styles = StyleSheet.create({ choices: { width: "80%" } });
