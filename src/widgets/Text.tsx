import { Text as PlainText, TextInput as PlainInput } from "react-native";
import type { TextInputProps, TextProps } from "react-native";
import type { Ref } from "react";

/** Layouts are made for these sizes: texts don't grow with the phone's font size. */
export const Text = (props: TextProps) => (
  <PlainText allowFontScaling={false} {...props} />
);

export type TextInput = PlainInput;

export const TextInput = (props: TextInputProps & { ref?: Ref<PlainInput> }) => (
  <PlainInput allowFontScaling={false} {...props} />
);
