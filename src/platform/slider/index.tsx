import PlainSlider from "@react-native-community/slider";
import type { SliderProps } from "@react-native-community/slider";
import { useIsCovered } from "../cover";

/** Android's jumps to wherever it is pressed. */
export function Slider({ style, ...slider }: SliderProps) {
  const pointerEvents = useIsCovered() ? "none" : "auto";
  return <PlainSlider {...slider} style={[style, { pointerEvents }]} />;
}
