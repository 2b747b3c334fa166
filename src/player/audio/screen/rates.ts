const rates = [1, 1.2, 0.7, 0.8];

/** The rate that follows on a press. One from elsewhere is followed by the normal one. */
export const rateAfter = (rate: number) =>
  rates[(rates.indexOf(rate) + 1) % rates.length];
