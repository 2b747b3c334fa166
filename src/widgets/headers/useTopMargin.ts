import { useSafeAreaInsets } from "react-native-safe-area-context";
import ShareDataService from "@/data/ShareDataService";

/** How far the content of a header stands below the screen's upper edge, to clear the status bar. */
export const useTopMargin = () =>
  Math.max(ShareDataService.statusBarHeight, useSafeAreaInsets().top);
