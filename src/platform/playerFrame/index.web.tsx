import { useEffect, useReducer } from "react";
import { StyleSheet } from "react-native";
import type { CSSProperties } from "react";
import { useIsBehind } from "../cover";
import type { PlayerFrameProps } from "./types";

/** The origin that the sandbox leaves to the player is its own site's, never the app's. */
export function PlayerFrame({ address, style }: PlayerFrameProps) {
  const [visit, leave] = useReducer((before: number) => before + 1, 0);
  const isBehind = useIsBehind();

  useEffect(() => {
    // The app can't reach into the frame to pause the player. A new player doesn't play by itself.
    if (isBehind) leave();
  }, [isBehind]);

  return (
    <iframe
      key={visit}
      src={address}
      sandbox="allow-scripts allow-same-origin allow-popups allow-presentation"
      allow="fullscreen; encrypted-media; picture-in-picture"
      style={{ ...(StyleSheet.flatten(style) as CSSProperties), border: 0 }}
    />
  );
}
