import { StyleSheet, View } from "react-native";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { columnWidth } from "@/widgets/columnWidth";
import { useRoomAcross } from "@/widgets/DeviceDimensions";
import { BlockTitle } from "../BlockTitle";
import { TextWithCheckbox } from "../TextWithCheckbox";
import { areAllChosen, sectionsOf, togglePart, toggleSections } from "./choice";
import type { PartChoice } from "./choice";

type Props = {
  /** The chosen book's kind of test. Of an unknown one nothing shows. */
  type: string | null;
  chosen: PartChoice;
  onChoose: (chosen: PartChoice) => void;
};

/** Narrows a practice run to some parts of the test. */
export function SelectExamPart({ type, chosen, onChoose }: Props) {
  const { translations } = useTranslate();
  const sections = sectionsOf(type);
  // As many columns as have room for the longest name.
  const width = columnWidth(useRoomAcross() < 372 ? 2 : 3);
  if (sections.length === 0) return null;

  return (
    <View>
      <BlockTitle text={translations["Exam.StartExam.ExamPart"]} />
      <TextWithCheckbox
        title={translations["Exam.StartExam.ExamPart.All"]}
        selected={areAllChosen(sections, chosen)}
        onPress={() => onChoose(toggleSections(sections, chosen))}
      />
      {sections.map((section) => (
        <View key={section.title} style={styles.section}>
          <TextWithCheckbox
            title={translations[section.title]}
            selected={areAllChosen([section], chosen)}
            onPress={() => onChoose(toggleSections([section], chosen))}
          />
          <View
            role="group"
            aria-label={translations[section.title]}
            style={styles.parts}
          >
            {section.parts.map(({ title, label }) => (
              <View key={label} style={{ width }}>
                <TextWithCheckbox
                  title={translations[title]}
                  selected={chosen.includes(label)}
                  onPress={() => onChoose(togglePart(label, chosen))}
                />
              </View>
            ))}
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingVertical: 8, borderTopWidth: 1, borderColor: "white" },
  parts: { flexDirection: "row", flexWrap: "wrap" },
});
