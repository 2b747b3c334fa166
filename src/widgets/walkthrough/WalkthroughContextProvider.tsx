import { useState } from "react";
import type { ReactNode } from "react";
import { Layers } from "@/platform/modalFocus";
import { WalkthroughContext } from "./useWalkthrough";
import type { Guide } from "./useWalkthrough";
import { WalkthroughView } from "./WalkthroughView";

/** Holds the guide on view, which lies above every screen. */
export function WalkthroughContextProvider({ children }: { children: ReactNode }) {
  const [guide, setGuide] = useState<Guide | null>(null);

  return (
    <WalkthroughContext value={setGuide}>
      <Layers page={children}>
        {guide && (
          <WalkthroughView
            pages={guide.pages}
            onLastPagePress={() => {
              setGuide(null);
              guide.onLastPagePress();
            }}
          />
        )}
      </Layers>
    </WalkthroughContext>
  );
}
