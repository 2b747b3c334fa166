/**
 * The width of a cell in a grid that wraps its rows. It is a little less than its full share: phones
 * round, and when the shares add up to more than the row, its last cell falls into the next one.
 */
export const columnWidth = (columns: number) => `${99.9 / columns}%` as const;
