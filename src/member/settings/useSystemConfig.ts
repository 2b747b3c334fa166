import { useState } from "react";
import { attempt } from "@/kit/failure";
import { useQuery } from "@/kit/useQuery";
import { changeSystemConfig, readSystemConfig } from "@/data/systemConfig";
import type { SystemConfig } from "@/data/systemConfig";

/** What is set for the whole app. Empty until it is read; what is changed counts at once. */
export function useSystemConfig() {
  const stored = useQuery(readSystemConfig);
  const [changed, setChanged] = useState<Partial<SystemConfig>>({});

  const change = (changes: Partial<SystemConfig>) => {
    setChanged((before) => ({ ...before, ...changes }));
    attempt(changeSystemConfig(changes));
  };
  const config: Partial<SystemConfig> = { ...stored.data, ...changed };
  return { stored, config, change };
}
