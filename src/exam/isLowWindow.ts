import DeviceDimensions from "@/widgets/DeviceDimensions";

/** As most phones' browsers are. There, what speaks makes way for the answers. */
export const isLowWindow = DeviceDimensions.ScreenHeight < 750;
