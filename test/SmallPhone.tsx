import type { ReactNode } from "react";
import { SafeAreaProvider } from "react-native-safe-area-context";

const metrics = {
  insets: { top: 20, left: 0, right: 0, bottom: 0 },
  frame: { x: 0, y: 0, width: 320, height: 568 },
};

/** The screen around what a test draws without a page. */
export const SmallPhone = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider initialMetrics={metrics}>{children}</SafeAreaProvider>
);
