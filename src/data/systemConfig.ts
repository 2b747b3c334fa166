import { log } from "@/platform/log";
import { createQueue } from "@/platform/queue";
import { getSystemConfig, setSystemConfig } from "./storageHelper";

/** What the learner has set for the whole app, stored as one JSON text. */
export type SystemConfig = {
  /** Minutes of the book-audio player's sleep timer. */
  audioPlayerTime: number;
  audioPlayerSpeed: string;
  audioPlayerChangePage: boolean;
  allowNotification: boolean;
  /** An album download over a cellular connection asks first. */
  onlyAllowWifi: boolean;
};

export const defaultSystemConfig: SystemConfig = {
  audioPlayerTime: 30,
  audioPlayerSpeed: "1.0",
  audioPlayerChangePage: true,
  allowNotification: true,
  onlyAllowWifi: true,
};

/** What is missing or unreadable has its default. */
export async function readSystemConfig(): Promise<SystemConfig> {
  const stored = parse(await getSystemConfig());
  const minutes = parseInt(String(stored.audioPlayerTime));
  return {
    ...defaultSystemConfig,
    ...stored,
    audioPlayerTime: minutes > 0 ? minutes : defaultSystemConfig.audioPlayerTime,
  };
}

const change = createQueue();

/** The other settings stay as they are stored: all of them are written together. */
export const changeSystemConfig = (changes: Partial<SystemConfig>) =>
  change(async () => {
    const stored = await readSystemConfig();
    setSystemConfig(JSON.stringify({ ...stored, ...changes }));
  });

function parse(text: string | null | undefined): Partial<SystemConfig> {
  try {
    return (JSON.parse(text ?? "{}") as Partial<SystemConfig> | null) ?? {};
  } catch (error) {
    log.warn("readSystemConfig", error);
    return {};
  }
}
