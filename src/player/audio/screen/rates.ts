const rates = [1, 1.2, 0.7, 0.8];

/** The rate that the next press sets. After one that isn't in the list, that is the normal one. */
export const rateAfter = (rate: number) =>
  rates[(rates.indexOf(rate) + 1) % rates.length];
