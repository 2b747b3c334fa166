import { useSafeAreaInsets } from "react-native-safe-area-context";
import DeviceDimensions from "@/widgets/DeviceDimensions";
import { useTopMargin } from "@/widgets/headers/useTopMargin";

/** Header, toolbar and clock above a page, and the pager below it. */
const frame = 229;

/** How much of a question's page is on view at a time. */
export const usePageRoom = () =>
  DeviceDimensions.ScreenHeight - useTopMargin() - useSafeAreaInsets().bottom - frame;
