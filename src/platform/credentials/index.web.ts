/** Kept for the tab only: a reload keeps the member, a closed browser doesn't. */
export const readCredential = async (name: string): Promise<string | null> =>
  sessionStorage.getItem(name);

export const writeCredential = async (name: string, value: string): Promise<void> =>
  sessionStorage.setItem(name, value);
