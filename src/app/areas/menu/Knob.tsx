import Svg, { Circle, Path } from "react-native-svg";
import { menuRed } from "./look";

export const knobSize = { width: 40, height: 60 };

/** A bulge of the line beside the categories, with a handle that moves both ways. */
export const Knob = ({ isHeld }: { isHeld: boolean }) => (
  <Svg {...knobSize} aria-hidden>
    <Path d="M0 0H32V60H0Z" fill="white" />
    <Path
      d="M29 0C29 3.33 29 6.67 19 10C-1 20 -1 40 19 50C29 53.33 29 60 29 60"
      fill="white"
      stroke={menuRed}
      strokeWidth={2}
    />
    <Circle cx={23} cy={30.3} r={13} fill={isHeld ? "#ffab0f" : menuRed} />
    <Path d="M23 24L19 29H27ZM23 37L19 32H27Z" fill="white" />
  </Svg>
);
