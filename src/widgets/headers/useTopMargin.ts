import { Platform } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import ShareDataService from "@/data/ShareDataService";

/** A browser's window begins below the status bar. */
const least = Platform.OS === "web" ? 12 : ShareDataService.statusBarHeight;

/** How far the content of a header stands below the screen's upper edge, to clear the status bar. */
export const useTopMargin = () => Math.max(least, useSafeAreaInsets().top);
