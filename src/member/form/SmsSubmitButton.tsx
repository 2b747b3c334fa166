import { NeumorphismButton } from "@/widgets/buttons/NeumorphismButton";
import { Colors } from "@/widgets/theme";

type Props = {
  /** What a press does or, after one, the seconds until it can be done again. */
  title: string;
  onPress: () => void;
};

/** Asks for a code by text message. */
export const SmsSubmitButton = ({ title, onPress }: Props) => (
  <NeumorphismButton
    text={title}
    width={118}
    height={36}
    borderRadius={7}
    fontSize={14}
    textStyle={look}
    pressInShadowOpacity={0.65}
    pressOutShadowOpacity={0.65}
    hitSlop={4}
    onPress={onPress}
  />
);

const look = { textAlign: "center", color: Colors.themeColor } as const;
