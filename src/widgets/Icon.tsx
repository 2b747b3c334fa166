import Svg, { Path } from "react-native-svg";
import { iconPaths } from "./iconPaths";
import type { IconName } from "./iconPaths";

type Props = { name: IconName; size: number; color: string };

/** Decoration: whatever it stands in tells a screen reader what a press does. */
export const Icon = ({ name, size, color }: Props) => (
  <Svg width={size} height={size} viewBox="0 0 256 256" aria-hidden>
    <Path d={iconPaths[name]} fill={color} />
  </Svg>
);
