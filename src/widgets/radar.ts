import type { SkillScore } from "@/data/words/DecoratedWord";

/** The drawing is 300 points square; its axes start in the middle. */
export const size = 300;
export const middle = size / 2;
export const axisLength = 100;

/** In degrees: the first axis points to the upper right. The others follow clockwise. */
const firstAngle = -55;

/** The point on an axis at that distance from the middle. */
export function pointOn(axis: number, axes: number, distance: number) {
  const angle = ((firstAngle + (360 / axes) * axis) * Math.PI) / 180;
  return {
    x: middle + distance * Math.cos(angle),
    y: middle + distance * Math.sin(angle),
  };
}

/** Where each score stands on its axis. */
export const scorePoints = (scores: readonly SkillScore[]) =>
  scores.map(({ score }, axis) => pointOn(axis, scores.length, score * axisLength));
