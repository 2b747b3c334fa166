import { getItemAsync, setItemAsync } from "expo-secure-store";
import { createQueue } from "../queue";

const inOrder = createQueue();

export const readCredential = (name: string): Promise<string | null> =>
  inOrder(() => getItemAsync(storeKey(name)));

export const writeCredential = (name: string, value: string): Promise<void> =>
  inOrder(() => setItemAsync(storeKey(name), value));

/** The phone's store refuses a name like "@Token". */
const storeKey = (name: string) => name.replace(/[^\w.-]/g, "");
