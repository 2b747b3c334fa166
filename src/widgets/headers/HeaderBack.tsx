import { Colors } from "../theme";
import { BackText } from "./BackText";
import { HeaderBar } from "./HeaderBar";

type Props = { themeColor: string; backButtonPress?: () => void };

/** A header that only leads back. */
export const HeaderBack = ({ themeColor, backButtonPress }: Props) => (
  <HeaderBar themeColor={themeColor}>
    <BackText color={Colors.background} onPress={backButtonPress} />
  </HeaderBar>
);
