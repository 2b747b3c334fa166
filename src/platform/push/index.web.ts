import type { PushMessage } from "./types";

/** A browser sends no pushes. A message comes from the page's address or as an event. */

/** A question at the start would puzzle: answers yes only when it was settled before. */
export const requestPushPermission = async (): Promise<boolean> =>
  typeof Notification !== "undefined" && Notification.permission === "granted";

export const pushToken = async (): Promise<string | null> => null;

export const onPushToken =
  (_listener: (token: string) => void): (() => void) =>
  () => {};

export async function subscribeToTopic(_topic: string) {}

/** `window.dispatchEvent(new CustomEvent("push", { detail: { destination, params } }))` */
export function onPushOpened(listener: (message: PushMessage) => void): () => void {
  const open = (event: Event) => {
    const message = event instanceof CustomEvent ? readMessage(event.detail) : null;
    if (message) listener(message);
  };
  window.addEventListener("push", open);
  return () => window.removeEventListener("push", open);
}

const addressStart = "#push=";

/** The address `#push={"destination":…,"params":…}` stands for a tapped notification. */
export async function firstPush(): Promise<PushMessage | null> {
  const { hash, pathname, search } = window.location;
  if (!hash.startsWith(addressStart)) return null;
  // A reload is no second tap.
  window.history.replaceState(window.history.state, "", pathname + search);
  try {
    return readMessage(JSON.parse(decodeURIComponent(hash.slice(addressStart.length))));
  } catch {
    return null;
  }
}

export function handleBackgroundPush(_handler: (message: PushMessage) => void) {}

function readMessage(data: unknown): PushMessage | null {
  if (typeof data !== "object" || data === null) return null;
  const texts = Object.entries(data).filter(
    (field): field is [string, string] => typeof field[1] === "string",
  );
  return { data: Object.fromEntries(texts) };
}
