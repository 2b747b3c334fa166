import type { ReactNode } from "react";
import { useBackHandler } from "./useBackHandler";

type Props = { handler: () => boolean; children?: ReactNode };

/** `useBackHandler` as a part of what a screen draws. */
export function AndroidBackHandler({ handler, children }: Props) {
  useBackHandler(handler);
  return children;
}
