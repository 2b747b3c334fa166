import { readCredential, writeCredential } from "@/platform/credentials";
import { readValue, writeValue } from "@/platform/keyValue";
import { log } from "@/platform/log";

type Store = {
  read: (key: string) => Promise<string | null>;
  write: (key: string, value: string) => Promise<void>;
};

const plain: Store = { read: readValue, write: writeValue };
const protectedStore: Store = { read: readCredential, write: writeCredential };

/** Null when nothing was stored, undefined when the store fails. */
async function get(key: string, store = plain): Promise<string | null | undefined> {
  try {
    return await store.read(key);
  } catch (error) {
    log.warn(`cannot read ${key}`, error);
    return undefined;
  }
}

/** Nothing waits for a write; a read issued after it sees the new value. A null writes nothing. */
function set(key: string, value: string | null | undefined, store = plain): void {
  if (value == null) return;
  store.write(key, value).catch((error) => log.warn(`cannot write ${key}`, error));
}

/** Empty after a logout, null when nobody ever signed in. */
export const getUID = () => get("@UID");
export const setUID = (value: string | null) => set("@UID", value);

/** The member's own token lives in the phone's protected store. */
export const getToken = () => get("@Token", protectedStore);
export const setToken = (value: string | null) => set("@Token", value, protectedStore);

export const getDeviceToken = () => get("@DeviceToken");
export const setDeviceToken = (value: string) => set("@DeviceToken", value);

/** "1" once the phone holds book audio. */
export const getHomePageKIVButtonFlag = () => get("@HomepageKIVButtonFlag");
export const setHomePageKIVButtonFlag = (value: string) =>
  set("@HomepageKIVButtonFlag", value);

export const getSystemConfig = () => get("@SystemConfing");
export const setSystemConfig = (value: string) => set("@SystemConfing", value);

export const setDBStatus = (value: string) => set("@DBStatus", value);

/** The key is a book code with "-wordBook" or "-test", or a serial, "-" and an album version. */
export const getDownloadTime = (key: string) => get(key);
export const setDownloadTime = (key: string, value: string) => set(key, value);
