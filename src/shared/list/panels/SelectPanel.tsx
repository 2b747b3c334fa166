import { useRef, useState } from "react";
import { KeyboardAvoidingView, Platform, StyleSheet, View } from "react-native";
import { Press } from "@/widgets/Press";
import { ScrollView } from "@/widgets/scrolling";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import DeviceDimesions from "@/widgets/DeviceDimesions";
import { Icon } from "@/widgets/Icon";
import { Sheet } from "@/widgets/modals/Sheet";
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
  cancelText?: string;
  confirmText?: string;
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
function Choice({
  title,
  options,
  checked,
  cancelText = "取消",
  confirmText = "確認",
  closeModal,
  fields,
  onType,
}: ChoiceProps) {
  const [picked, setPicked] = useState(checked);
  const inputs = useRef<Record<number, TextInput | null>>({});
  const { bottom } = useSafeAreaInsets();
  const end = (confirmed: boolean) => closeModal(confirmed, picked, fields[picked]);

  return (
    <KeyboardAvoidingView
      behavior={Platform.OS === "ios" ? "padding" : "height"}
      keyboardVerticalOffset={-10}
      style={styles.content}
    >
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <ScrollView style={styles.options} keyboardShouldPersistTaps="handled">
        {options.map((option) => (
          <View key={option.id}>
            {(!option.type || option.type === "textInput") && (
              <Press
                accessibilityRole="radio"
                accessibilityLabel={option.title}
                aria-checked={option.id === picked}
                style={styles.option}
                onPress={() => {
                  setPicked(option.id);
                  inputs.current[option.id]?.focus();
                }}
              >
                <Text style={[type.fs16, !option.type && styles.name]}>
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
                <Icon
                  name={option.id === picked ? "check-circle" : "circle"}
                  size={20}
                  color={option.id === picked ? constant.BLACK : "#777777"}
                />
              </Press>
            )}
            <View style={styles.line} />
          </View>
        ))}
      </ScrollView>
      <View style={[styles.buttons, { marginBottom: 18 + bottom }]}>
        <Press style={styles.button} onPress={() => end(false)}>
          <Text style={type.fs16}>{cancelText}</Text>
        </Press>
        <Press style={[styles.button, styles.confirm]} onPress={() => end(true)}>
          <Text style={[type.fs16, { color: constant.WHITE }]}>{confirmText}</Text>
        </Press>
      </View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  sheet: {
    height: DeviceDimesions.ScreenHeight * 0.6,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: constant.WHITE,
  },
  content: { flex: 1 },
  title: {
    ...type.fs16B,
    paddingVertical: 20,
    textAlign: "center",
    borderBottomWidth: 1,
    borderBottomColor: "#CACACA",
  },
  options: { flex: 1, marginTop: 12 },
  option: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 44,
    marginHorizontal: 25,
    paddingVertical: 12,
  },
  name: { flex: 1 },
  field: {
    ...type.fs16,
    flex: 1,
    paddingVertical: 0,
    borderBottomWidth: 1,
  },
  line: { height: 1, marginHorizontal: 22, backgroundColor: "#EAEAEA" },
  buttons: { flexDirection: "row", gap: 10, marginTop: 16, marginHorizontal: 25 },
  button: {
    flex: 1,
    height: 44,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 25,
  },
  confirm: { backgroundColor: constant.BLACK },
});
