type Drag = {
  /** Points, positive to the right. */
  travel: number;
  /** Points a second, when the finger lets go. */
  speed: number;
  /** Of a slide. */
  width: number;
};

/** Where a finger that drags the slides takes them: to the next one, back to the one before, or nowhere. */
export function flick({ travel, speed, width }: Drag): -1 | 0 | 1 {
  "worklet";
  const way = travel < 0 ? 1 : -1;
  const pace = -speed * way;
  const isFar = Math.abs(travel) > width / 8;
  return pace > 100 || (isFar && pace > -100) ? way : 0;
}
