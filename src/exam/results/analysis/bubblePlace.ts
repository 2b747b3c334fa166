export const tailWidth = 13;

/**
 * Keeps a bubble within its strip while its tip goes on pointing at the same spot. `overshoot`: how
 * far the bubble's side lies from the strip's edge, negative outside.
 */
export function bubblePlace(overshoot: number, width: number) {
  if (width === 0 || overshoot >= 0) return { inset: overshoot, xOffset: 0, tilt: 0 };
  /** How far the tail can move and still stay under the bubble. Then it leans. */
  const reach = (width - tailWidth) / 2;
  const xOffset = Math.max(overshoot, -reach);
  return {
    inset: 0,
    xOffset,
    tilt: numberInRange(overshoot - xOffset, tailWidth / 2, -tailWidth / 2),
  };
}

export const numberInRange = (value: number, upper: number, lower: number) =>
  Math.min(upper, Math.max(lower, value));
