import {
  replacePhonetic,
  replacePhoneticOrigin,
} from "@/widgets/phonetics/replacePhonetic";
import { Example, Section } from "./Section";

export const WordStudyExamples = () => (
  <Section title="Phonetics">
    <Example name="signs">{replacePhonetic("rɪˈspɑnsəbl̩ / ˈfɝnɪtʃɚ")}</Example>
    <Example name="small">{replacePhonetic("ˈdɛdˌlaɪn", 0.23)}</Example>
    <Example name="a sign without an outline">{replacePhonetic("vwalą")}</Example>
    <Example name="plain">{replacePhoneticOrigin("əˈtʃiːv")}</Example>
  </Section>
);
