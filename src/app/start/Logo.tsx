import { Image } from "react-native";
import logo from "@/assets/screen/Landing/loading_icon_logo.png";

export const Logo = () => <Image source={logo} accessibilityLabel="言波 Kotonami" />;
