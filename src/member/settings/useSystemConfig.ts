import { useEffect, useState } from "react";
import { attempt } from "@/kit/failure";
import { changeSystemConfig, readSystemConfig } from "@/data/systemConfig";
import type { SystemConfig } from "@/data/systemConfig";

/** What is set for the whole app. Empty until it is read; what is changed counts at once. */
export function useSystemConfig() {
  const [config, setConfig] = useState<Partial<SystemConfig>>({});

  useEffect(() => {
    attempt(
      readSystemConfig().then((stored) =>
        setConfig((changed) => ({ ...stored, ...changed })),
      ),
    );
  }, []);

  const change = (changes: Partial<SystemConfig>) => {
    setConfig((shown) => ({ ...shown, ...changes }));
    attempt(changeSystemConfig(changes));
  };
  return { config, change };
}
