import DeviceDimensions from "@/widgets/DeviceDimensions";

/** True in most phones' browsers. Speakers are smaller there, to leave room for the answers. */
export const isLowWindow = DeviceDimensions.ScreenHeight < 750;
