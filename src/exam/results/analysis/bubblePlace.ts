export const tailWidth = 13;

/**
 * Keeps a bubble within its strip, while its tip goes on pointing at the same spot. `wanted` is how
 * far in from the strip's edge the bubble would have to begin for that: less than 0 is outside.
 */
export function bubblePlace(wanted: number, width: number) {
  if (width === 0 || wanted >= 0) return { inset: wanted, xOffset: 0, tilt: 0 };
  /** How far the tail can move along the bubble. Beyond that, it leans. */
  const reach = (width - tailWidth) / 2;
  const xOffset = Math.max(wanted, -reach);
  return {
    inset: 0,
    xOffset,
    tilt: numberInRange(wanted - xOffset, tailWidth / 2, -tailWidth / 2),
  };
}

export const numberInRange = (value: number, upper: number, lower: number) =>
  Math.min(upper, Math.max(lower, value));
