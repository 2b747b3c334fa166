import AsyncStorage from "@react-native-async-storage/async-storage";
import { createQueue } from "../queue";

// The storage itself may finish a later write before an earlier one.
const inOrder = createQueue();

export const readValue = (key: string): Promise<string | null> =>
  inOrder(() => AsyncStorage.getItem(key));

export const writeValue = (key: string, value: string): Promise<void> =>
  inOrder(() => AsyncStorage.setItem(key, value));
