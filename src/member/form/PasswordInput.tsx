import type { TextInputProps } from "react-native";
import imageAssets from "@/widgets/imageAssets";
import { AnimatedTextInputWithIcon } from "./AnimatedTextInputWithIcon";

type Props = Pick<TextInputProps, "value" | "onChangeText" | "onSubmitEditing"> & {
  iconSource?: number;
  placeholder: string;
  autoComplete: "current-password" | "new-password";
};

export const PasswordInput = (props: Props) => (
  <AnimatedTextInputWithIcon
    iconSource={imageAssets.screen.landing.password}
    secureTextEntry
    maxLength={20}
    {...props}
  />
);
