import type { StyleProp, TextInputProps, TextStyle } from "react-native";
import { TextInput } from "@/widgets/Text";
import { constant } from "@/widgets/theme";
import { IconRow, rowLook } from "./IconRow";

type Props = Omit<TextInputProps, "style"> & {
  /** A picture of the app. */
  iconSource: number;
  /** Of the input. */
  containerStyle?: StyleProp<TextStyle>;
};

/** A field of a member's profile. */
export const TextInputWithIcon = ({ iconSource, containerStyle, ...input }: Props) => (
  <IconRow iconSource={iconSource}>
    <TextInput
      accessibilityLabel={input.placeholder}
      placeholderTextColor={constant.LAYER_THREE_GRAY}
      {...input}
      style={[rowLook.line, rowLook.chosen, containerStyle]}
    />
  </IconRow>
);
