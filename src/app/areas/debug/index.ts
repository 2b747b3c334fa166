import type { ComponentType } from "react";

type Module = { DebugOverlay: ComponentType };

/** Lists requests and actions as they happen. Builds for learners do not contain it. */
export const DebugOverlay: ComponentType | null =
  process.env.EXPO_PUBLIC_DEBUG_MODE === "1"
    ? // An import at the top would take it along into every build.
      // eslint-disable-next-line @typescript-eslint/no-require-imports
      (require("./DebugOverlay") as Module).DebugOverlay
    : null;
