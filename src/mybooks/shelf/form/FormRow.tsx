import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { TextInputProps } from "react-native";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { Press } from "@/widgets/Press";
import { japaneseFont, Text, TextInput } from "@/widgets/Text";
import { constant, type } from "@/widgets/theme";

type Props = { label: string; children: ReactNode };

/** A white row: what is asked for, and where to answer. */
export const FormRow = ({ label, children }: Props) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <View style={styles.divider} />
    {children}
  </View>
);

type TextRowProps = TextInputProps & {
  label: string;
  /** The text's own language, where it isn't the interface's: "ja". */
  lang?: string;
};

export function TextRow({ label, lang, style, ...input }: TextRowProps) {
  const { translations } = useTranslate();

  return (
    <FormRow label={label}>
      <TextInput
        accessibilityLabel={label}
        placeholder={translations["MyWord.MyWordsBookWordEditScreen.InputWord"]}
        placeholderTextColor={hint}
        scrollEnabled={false}
        {...(lang && { lang })}
        {...input}
        style={[
          styles.input,
          input.multiline && [styles.lines, growing],
          lang === "ja" && japaneseFont,
          style,
        ]}
      />
    </FormRow>
  );
}

type ChoiceRowProps = { label: string; value?: string | null; onPress: () => void };

/** Shows what is chosen. A press opens the choice. */
export function ChoiceRow({ label, value, onPress }: ChoiceRowProps) {
  const { translations } = useTranslate();
  const text = value || translations["MyWord.MyWordsBookWordEditScreen.Select"];

  return (
    <FormRow label={label}>
      <Press
        accessibilityLabel={`${label} ${text}`}
        style={styles.choice}
        onPress={onPress}
      >
        <Text style={[type.fs18, { color: value ? constant.BLACK : hint }]}>{text}</Text>
      </Press>
    </FormRow>
  );
}

const hint = constant.LAYER_TWO_GRAY;

/** In a browser a field would else keep its height, and hide the rest of a longer text. */
const growing = { fieldSizing: "content" } as object;

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 60,
    borderRadius: 4,
    backgroundColor: constant.WHITE,
  },
  label: {
    ...type.fs18,
    width: 100,
    paddingHorizontal: 2,
    textAlign: "center",
    color: constant.LAYER_TWO_BLUE,
  },
  divider: {
    width: 1,
    alignSelf: "stretch",
    marginVertical: 15,
    backgroundColor: constant.LAYER_THREE_GRAY,
  },
  input: {
    ...type.fs18,
    flex: 1,
    alignSelf: "stretch",
    minWidth: 0,
    paddingHorizontal: 12,
    paddingVertical: 16,
    color: constant.BLACK,
  },
  lines: { lineHeight: 26, paddingVertical: 17, textAlignVertical: "center" },
  choice: {
    flex: 1,
    alignSelf: "stretch",
    justifyContent: "center",
    paddingHorizontal: 12,
  },
});
