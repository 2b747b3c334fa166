import { useState } from "react";
import { RoundBtn } from "@/mybooks/words/RoundBtn";
import { TextField } from "@/mybooks/shelf/form/fields";
import { constant } from "@/widgets/theme";
import { Example, Section } from "./Section";

export const OwnBookExamples = () => (
  <Section title="Own books">
    <Example name="a line of text">
      <Line />
    </Example>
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

function Line() {
  const [text, setText] = useState("");
  return <TextField label="名稱" value={text} onChange={setText} />;
}
