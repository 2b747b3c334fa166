import { StyleSheet, View } from "react-native";
import type { StyleProp, TextInputProps, TextStyle } from "react-native";
import { RecordingSpeaker } from "../RecordingSpeaker";
import { FormRow, TextRow } from "./FormRow";
import { RecorderBtn } from "./RecorderBtn";

type TextFieldProps = {
  label: string;
  value?: string;
  customstyle?: StyleProp<TextStyle>;
  /** Whatever else the input should do. */
  textInputProps?: TextInputProps;
  onChange: (text: string) => void;
};

/** One line of text. */
export const TextField = ({
  label,
  value = "",
  customstyle,
  textInputProps,
  onChange,
}: TextFieldProps) => (
  <TextRow
    label={label}
    value={value}
    style={customstyle}
    {...textInputProps}
    onChangeText={onChange}
  />
);

/** Room for several lines. */
export const TextAreaField = ({
  customstyle,
  textInputProps,
  ...field
}: TextFieldProps) => (
  <TextField
    {...field}
    customstyle={[styles.area, customstyle]}
    textInputProps={{ multiline: true, ...textInputProps }}
  />
);

type RecordFieldProps = {
  label: string;
  isRecording: boolean;
  /** Comes with true to begin a take, with false to end it. */
  onRecorderBtnPress: (isStart: boolean) => void;
  /**
   * The file of a new take, which gets a speaker. A stored recording is heard on the page before
   * the form.
   */
  record: string | null;
};

export const RecordField = ({
  label,
  isRecording,
  onRecorderBtnPress,
  record,
}: RecordFieldProps) => (
  <FormRow label={label}>
    <View style={styles.record}>
      <RecorderBtn isRecording={isRecording} onPress={onRecorderBtnPress} />
      <View style={styles.speaker}>
        {record && !isRecording && <RecordingSpeaker voice={record} name={label} />}
      </View>
    </View>
  </FormRow>
);

const styles = StyleSheet.create({
  area: { minHeight: 150 },
  record: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 4,
    paddingLeft: 12,
    paddingRight: 4,
  },
  speaker: { width: 44 },
});
