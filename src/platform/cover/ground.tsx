import type { GroundProps } from "./types";

/** On phones each press asks for itself. */
export const Ground = ({ children }: GroundProps) => children;

/** A phone presses only what the finger came down on. */
export const isTouched = () => false;
