/** Stands in for expo-secure-store in unit tests. */
const values = new Map<string, string>();
export const getItemAsync = async (key: string) => values.get(key) ?? null;
export const setItemAsync = async (key: string, value: string) =>
  void values.set(key, value);
