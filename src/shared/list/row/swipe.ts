/** The buttons behind a row's ends: a swipe to the right uncovers the left one. */
export type Side = "left" | "right";

/** How far a finger goes before the button follows, in points. */
export const slack = 10;

/** From these speeds on a flick decides, wherever the button stands. In points a second. */
const flicks = {
  left: { opens: 200, keeps: Infinity, closes: 30 },
  right: { opens: 100, keeps: 80, closes: 80 },
};

type Drag = {
  side: Side;
  wasOpen: boolean;
  /** Of the button. */
  width: number;
  /** Since the touch began; positive to the right, as is the speed. */
  travel: number;
  speed: number;
};

/** How much of the button a drag shows, and whether it stays open when the finger lets go now. */
export function drag({ side, wasOpen, width, travel, speed }: Drag) {
  "worklet";
  const inward = side === "left" ? 1 : -1;
  const start = wasOpen ? width : 0;
  const shown = Math.min(Math.max(start + travel * inward - slack, 0), width);

  const pace = speed * inward;
  const flick = flicks[side];
  const isHalfShown = shown >= width / 2;
  const staysOpen = wasOpen
    ? (isHalfShown || pace > flick.keeps) && pace >= -flick.closes
    : isHalfShown || pace > flick.opens;
  return { shown, staysOpen };
}
