import { onSoundControl } from "../soundControls";

/**
 * Calls the listener when headphones are pulled out: what plays would go on through Android's
 * loudspeaker. Returns the function that ends the listening.
 */
export const onHeadphonesOut = (listener: () => void): (() => void) =>
  onSoundControl((control) => {
    if (control === "headphonesOut") listener();
  });
