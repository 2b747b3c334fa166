import { Image, StyleSheet } from "react-native";
import apple from "@/assets/screen/Landing/loading_icon_apple.png";
import facebook from "@/assets/screen/Landing/loading_icon_facebook.png";
import google from "@/assets/screen/Landing/loading_icon_google.png";
import { offersApple } from "@/platform/providerSignIn";
import type { Provider } from "@/platform/providerSignIn/types";
import { SurfaceButton } from "@/widgets/buttons/SurfaceButton";

type ButtonProps = { onPress: () => void };

export const GoogleLoginButton = ({ onPress }: ButtonProps) => (
  <ProviderButton provider="Google" picture={google} onPress={onPress} />
);

export const FacebookLoginButton = ({ onPress }: ButtonProps) => (
  <ProviderButton provider="Facebook" picture={facebook} onPress={onPress} />
);

/** Stands only where Apple's sign-in is to be had. */
export const AppleLoginButton = ({ onPress }: ButtonProps) =>
  offersApple && <ProviderButton provider="Apple" picture={apple} onPress={onPress} />;

type Props = ButtonProps & { provider: Provider; picture: number };

const ProviderButton = ({ provider, picture, onPress }: Props) => (
  <SurfaceButton
    accessibilityLabel={provider}
    hitSlop={8}
    style={styles.button}
    onPress={onPress}
  >
    <Image source={picture} />
  </SurfaceButton>
);

const styles = StyleSheet.create({
  button: { borderRadius: 20, backgroundColor: "#F7F8F8", shadowOpacity: 0.65 },
});
