/**
 * Gives the `ref` for a view that stands beside the screen or is covered. Phones leave it alone by
 * themselves.
 */
export const outOfSight = (_isOut: boolean) => undefined;
