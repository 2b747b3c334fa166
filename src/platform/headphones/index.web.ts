/** Browsers leave it to the learner. */
export const onHeadphonesOut = (_listener: () => void) => () => {};
