import { NeumorphismButton } from "@/widgets/buttons/NeumorphismButton";
import { space, type } from "@/widgets/theme";

type Props = { text: string; onPress: () => void };

/** Sends a form. */
export const SubmitButton = ({ text, onPress }: Props) => (
  <NeumorphismButton
    text={text}
    width={148}
    height={36}
    borderRadius={7}
    textStyle={type.fs18B}
    pressInShadowOpacity={0.65}
    pressOutShadowOpacity={0.65}
    neomorphStyle={place}
    hitSlop={4}
    onPress={onPress}
  />
);

const place = { alignSelf: "center", marginTop: space.sm } as const;
