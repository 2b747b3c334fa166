/** What a pressable needs to answer the space bar. Phones see to that themselves. */
export const spaceBarProps = {};
