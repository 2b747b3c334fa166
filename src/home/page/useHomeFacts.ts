import { useEffect, useState } from "react";
import { useAppDispatch } from "@/kit/store";
import { Homepage } from "@/data/Homepage";
import { NotifyService } from "@/data/NotifyService";
import type { PromoteEvent } from "@/data/NotifyService";
import { getHomePageKIVButtonFlag } from "@/data/storageHelper";
import { numAddComma } from "@/data/textTools";
import { onAppActive } from "@/platform/appState";
import { log } from "@/platform/log";
import { actions as homepage } from "./state";

type Facts = {
  /** The newest of those that run today. */
  event: PromoteEvent | null;
  memberCount: string;
};

/** What the phone itself knows for the home page. Null until it has been read. */
export function useHomeFacts(): Facts | null {
  const dispatch = useAppDispatch();
  const [facts, setFacts] = useState<Facts | null>(null);

  useEffect(() => {
    const read = async () => {
      const [events, members, hasBookAudio] = await Promise.all([
        orNothing(NotifyService.GetEvents()),
        orNothing(Homepage.getMemberTotal()),
        getHomePageKIVButtonFlag(),
      ]);
      if (hasBookAudio) dispatch(homepage.updateState({ kivButtonFlag: true }));
      setFacts({
        event: events?.[0] ?? null,
        memberCount: members === null ? "" : numAddComma(members),
      });
    };
    void read();
    // The app may come back on another day.
    return onAppActive(() => void read());
  }, [dispatch]);

  return facts;
}

/** One fact that can't be read doesn't hide the others. */
const orNothing = <Fact>(fact: Promise<Fact>): Promise<Fact | null> =>
  fact.catch((error) => {
    log.warn("home facts", error);
    return null;
  });
