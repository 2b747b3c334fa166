import { Text as PlainText, TextInput as PlainInput } from "react-native";
import type { TextInputProps, TextProps } from "react-native";

/** Layouts are made for these sizes: texts don't grow with the phone's font size. */
export const Text = (props: TextProps) => (
  <PlainText allowFontScaling={false} {...props} />
);

export const TextInput = (props: TextInputProps) => (
  <PlainInput allowFontScaling={false} {...props} />
);
