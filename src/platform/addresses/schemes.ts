const openSchemes = ["http:", "https:", "mailto:", "tel:", "market:", "itms-apps:"];

/** The address in the form in which it was checked, or null when it must not open. */
export function openableAddress(address: string): string | null {
  try {
    const url = new URL(address);
    return openSchemes.includes(url.protocol) ? url.href : null;
  } catch {
    return null;
  }
}
