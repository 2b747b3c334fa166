import { Homepage } from "@/data/Homepage";
import { NotifyService } from "@/data/NotifyService";
import type { PromoteEvent } from "@/data/NotifyService";
import { getHomePageKIVButtonFlag } from "@/data/storageHelper";
import { numAddComma } from "@/data/textTools";
import { log } from "@/platform/log";

export type HomeFacts = {
  /** The newest of those that run today. */
  event: PromoteEvent | null;
  memberCount: string;
};

/** What the phone itself knows for the home page. */
export async function readFacts(): Promise<HomeFacts & { hasBookAudio: boolean }> {
  const [events, members, bookAudio] = await Promise.all([
    orNothing(NotifyService.GetEvents()),
    orNothing(Homepage.getMemberTotal()),
    getHomePageKIVButtonFlag(),
  ]);
  return {
    event: events?.[0] ?? null,
    memberCount: members === null ? "" : numAddComma(members),
    hasBookAudio: Boolean(bookAudio),
  };
}

/** One fact that can't be read doesn't hide the others. */
const orNothing = <Fact>(fact: Promise<Fact>): Promise<Fact | null> =>
  fact.catch((error) => {
    log.warn("home facts", error);
    return null;
  });
