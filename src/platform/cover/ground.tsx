import type { GroundProps } from "./types";

/** Phones need nothing around the page: each press asks `useTouch` whether it counts. */
export const Ground = ({ children }: GroundProps) => children;

/** Whether a finger that is down could press what newly lies below it. On phones it can't. */
export const isTouched = () => false;
