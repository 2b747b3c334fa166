import { StyleSheet } from "react-native";
import type { CSSProperties } from "react";
import type { PlayerFrameProps } from "./types";

/** The origin that the sandbox leaves to the player is its own site's, never the app's. */
export const PlayerFrame = ({ address, style }: PlayerFrameProps) => (
  <iframe
    src={address}
    sandbox="allow-scripts allow-same-origin allow-popups allow-presentation"
    allow="fullscreen; encrypted-media; picture-in-picture"
    style={{ ...(StyleSheet.flatten(style) as CSSProperties), border: 0 }}
  />
);
