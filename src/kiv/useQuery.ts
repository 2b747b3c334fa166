import { useEffect, useEffectEvent, useState } from "react";
import { attempt } from "@/kit/failure";

/**
 * What a page reads of the catalogue, null until it is there. It is read anew for another `key`;
 * what was there stays on view meanwhile.
 */
export function useQuery<Found>(read: () => Promise<Found>, key = ""): Found | null {
  const [found, setFound] = useState<Found | null>(null);
  const latest = useEffectEvent(read);

  useEffect(() => {
    let isWanted = true;
    attempt(latest().then((answer) => isWanted && setFound(answer)));
    return () => {
      isWanted = false;
    };
  }, [key]);

  return found;
}
