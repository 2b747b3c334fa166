import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { Press } from "@/widgets/Press";
import DeviceDimensions from "@/widgets/DeviceDimensions";
import { FormScroll } from "@/widgets/FormScroll";
import { Sheet } from "@/widgets/modals/Sheet";
import {
  ChoiceButtons,
  ChoiceMark,
  choiceStyles,
  ChoiceTitle,
} from "@/widgets/picker/choiceSheet";
import { Text, TextInput } from "@/widgets/Text";
import { constant, type } from "@/widgets/theme";

export type SelectOption = {
  id: number;
  title: string;
  /** "textInput": the choice takes a text. An entry of any other type only draws its line. */
  type?: string;
};

type Props = {
  title: string;
  options: readonly SelectOption[];
  show: boolean;
  /** What is chosen when the panel opens. */
  checked: number;
  /** What was picked and cancelled stays picked for the next time. Otherwise it is forgotten. */
  keepsChoice?: boolean;
  /** Whoever shows the panel hides it here. */
  closeModal: (confirmed: boolean, checkedId: number, fieldValue?: string) => void;
};

/** One choice out of a few, from below. Only its two buttons end it. */
export function SelectPanel({ show, title, keepsChoice, ...choice }: Props) {
  const [fields, setFields] = useState<Record<number, string>>({});
  const [last, setLast] = useState(choice.checked);

  return (
    <Sheet
      isOpen={show}
      place="bottom"
      closesBeside={false}
      accessibilityLabel={title}
      style={styles.sheet}
    >
      <Choice
        {...choice}
        title={title}
        checked={keepsChoice ? last : choice.checked}
        closeModal={(confirmed, checkedId, fieldValue) => {
          setLast(checkedId);
          choice.closeModal(confirmed, checkedId, fieldValue);
        }}
        fields={fields}
        onType={(id, text) => setFields({ ...fields, [id]: text })}
      />
    </Sheet>
  );
}

type ChoiceProps = Omit<Props, "show" | "keepsChoice"> & {
  fields: Record<number, string>;
  onType: (id: number, text: string) => void;
};

/** Lives from one opening to its end. */
function Choice({ title, options, checked, closeModal, fields, onType }: ChoiceProps) {
  const { translations } = useTranslate();
  const [picked, setPicked] = useState(checked);
  const inputs = useRef<Record<number, TextInput | null>>({});
  const end = (confirmed: boolean) => closeModal(confirmed, picked, fields[picked]);

  return (
    <>
      <ChoiceTitle text={title} />
      <FormScroll style={styles.options}>
        {options.map((option) => (
          <View key={option.id}>
            {(!option.type || option.type === "textInput") && (
              <Press
                accessibilityRole="radio"
                accessibilityLabel={option.title}
                aria-checked={option.id === picked}
                style={choiceStyles.option}
                onPress={() => {
                  setPicked(option.id);
                  inputs.current[option.id]?.focus();
                }}
              >
                <Text style={option.type ? type.fs16 : choiceStyles.name}>
                  {option.title}
                </Text>
                {option.type && (
                  <TextInput
                    ref={(input) => {
                      inputs.current[option.id] = input;
                    }}
                    accessibilityLabel={option.title}
                    style={styles.field}
                    value={fields[option.id] ?? ""}
                    onFocus={() => setPicked(option.id)}
                    onChangeText={(text) => {
                      setPicked(option.id);
                      onType(option.id, text);
                    }}
                  />
                )}
                <ChoiceMark isTicked={option.id === picked} />
              </Press>
            )}
            <View style={choiceStyles.line} />
          </View>
        ))}
      </FormScroll>
      <ChoiceButtons
        cancelText={translations["Alert.Title.Cancel"]}
        confirmText={translations["Alert.Title.Check"]}
        onCancel={() => end(false)}
        onConfirm={() => end(true)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  sheet: {
    height: DeviceDimensions.ScreenHeight * 0.6,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: constant.WHITE,
  },
  options: { paddingTop: 12 },
  field: {
    ...type.fs16,
    flex: 1,
    minWidth: 0,
    borderBottomWidth: 1,
  },
});
