/*
 * Shows a labelled text field of several lines whose text is held by the parent, and exports the
 * border that marks a missing field, so that other fields can look the same.
 */
import { StyleSheet, View } from "react-native";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { Text, TextInput } from "@/widgets/Text";
import { Colors, constant, space, type } from "@/widgets/theme";

type Props = {
  value: string;
  onChangeText: (text: string) => void;
  /**
   * When left out, the field is never marked.
   */
  isMissing?: boolean;
};

/** Where the member writes to the customer service. */
export function QuestionInput({ value, onChangeText, isMissing }: Props) {
  const { translations } = useTranslate();
  // Used twice: as the visible heading and as the name that screen readers give the input.
  const label = translations["Member.Custom.QAS"];

  return (
    <View style={styles.field}>
      <Text style={styles.label}>{label}</Text>
      <TextInput
        accessibilityLabel={label}
        multiline
        numberOfLines={10}
        placeholder={translations["Member.Custom.EnterQAS"]}
        placeholderTextColor="#b5b5b6"
        selectionColor={Colors.themeColor}
        style={[styles.input, isMissing && missingField]}
        value={value}
        onChangeText={onChangeText}
      />
    </View>
  );
}

/** Marks a field that the message can't be sent without. */
export const missingField = { borderWidth: 1, borderColor: Colors.themeColor };

/**
 * The height is fixed, so long text scrolls inside the field. `textAlignVertical` matters on
 * Android, where the text could otherwise start in the middle.
 */
const styles = StyleSheet.create({
  field: { gap: space.sm },
  label: { ...type.fs16B, color: Colors.darkText },
  input: {
    ...type.fs16,
    height: 200,
    padding: 12,
    lineHeight: 24,
    textAlignVertical: "top",
    borderRadius: 8,
    color: Colors.darkText,
    backgroundColor: constant.WHITE,
  },
});
