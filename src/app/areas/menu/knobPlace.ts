/** Where a category's button stands in its column. */
export type Place = { y: number; height: number };

const halfKnob = 32;
/** The knob points at what lies this far below its top. */
const pointer = 40;

/** The top of the knob beside a category. */
export const knobTop = (place: Place | undefined): number =>
  place ? place.y + place.height / 2 - halfKnob : 0;

/** The knob stops at the top of the column and beside the last category. */
export const keepOnLine = (top: number, places: readonly Place[]): number =>
  Math.min(knobTop(places.at(-1)), Math.max(0, top));

/** The category that the knob points at. */
export function categoryAt(top: number, places: readonly Place[]): number {
  const probe = top + pointer;
  const index = places.findIndex(({ y, height }) => probe < y + height);
  return index === -1 ? places.length - 1 : index;
}
