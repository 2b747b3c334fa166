import { useState } from "react";
import { StyleSheet } from "react-native";
import { JapaneseText } from "@/widgets/markup/JapaneseText";
import { Press } from "@/widgets/Press";
import { Text } from "@/widgets/Text";
import { Colors, constant, space } from "@/widgets/theme";
import { Section } from "./Section";

const sentence =
  "《喉-のど》が《渇-かわ》いたので、《冷-つめ》たいお《茶-ちゃ》を{《飲-の》みました}。《来週-らいしゅう》、〔ドイツ語〕の《試験-しけん》があります。";

export function JapaneseExamples() {
  const [presses, setPresses] = useState(0);

  return (
    <Section title="Japanese texts" isColumn>
      <JapaneseText text="《承-うけたまわ》る《食-た》べ《物-もの》" fontSize={32} />
      <JapaneseText text={sentence} />
      <JapaneseText
        text={sentence}
        fontSize={24}
        lineHeight={44}
        themeColor={Colors.themeColor}
        textAlign="center"
      />
      <JapaneseText
        text="《荷物-にもつ》<名>行李<《他動-たどう》詞>拿 plan B，一個沒有另一半的 < 記號"
        fontWeight="bold"
      />
      <JapaneseText text="【動詞分類】|第二類動詞（一段動詞）：去掉る再接ます，《食-た》べる→《食-た》べます。" />
      <JapaneseText text="【例】朝ご飯を{食べる}。|〔たべる〕" textAlign="right" />
      <Press style={styles.button} onPress={() => setPresses(presses + 1)}>
        <JapaneseText text="《勉強-べんきょう》する" fontSize={24} textAlign="center" />
        <Text accessibilityLabel="Presses">{presses}</Text>
      </Press>
    </Section>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: "center",
    padding: space.md,
    borderRadius: 15,
    backgroundColor: constant.WHITE,
  },
});
