import { RoundBtn } from "@/mybooks/words/RoundBtn";
import { constant } from "@/widgets/theme";
import { Example, Section } from "./Section";

export const OwnBookExamples = () => (
  <Section title="Own books">
    <Example name="a form's button">
      <RoundBtn title="點我錄音" />
    </Example>
    <Example name="own ground">
      <RoundBtn
        title="選擇檔案"
        containerStyle={{ backgroundColor: constant.LAYER_THREE_BLUE }}
      />
    </Example>
  </Section>
);
