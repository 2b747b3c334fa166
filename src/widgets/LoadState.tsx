import type { StyleProp, ViewStyle } from "react-native";
import type { Answer } from "@/kit/useLoaded";
import { LoadFailed } from "./LoadFailed";
import { LoadingIndicator } from "./loaders/LoadingIndicator";

type Props = {
  /** What the page shows once it is there. */
  of: Answer<unknown>;
  themeColor?: string;
  /** Why it failed, when it isn't the connection. */
  text?: string;
  /** Of the area in whose middle the sign of loading turns. */
  loadingStyle?: StyleProp<ViewStyle>;
};

/**
 * Shows while the data is missing: a sign that it is loading or, when that has failed, a button to
 * ask for it once more.
 */
export function LoadState({ of: { data, status, load }, loadingStyle, ...look }: Props) {
  if (data !== null || status === "ready") return null;
  return status === "failed" ? (
    <LoadFailed {...look} onRetry={load} />
  ) : (
    <LoadingIndicator themeColor={look.themeColor} containerStyle={loadingStyle} />
  );
}
