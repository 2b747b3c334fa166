import type { Action } from "redux";
import { call, put, select } from "typed-redux-saga";
import { log } from "@/platform/log";
import type { RootState } from "./store";

/** What a slice holds of one book, exam or event: whose it is, and how its load went. */
export type Keyed<Data> = {
  key: string | null;
  status: "loading" | "ready" | "failed";
  /** Stays on view while the same key is loaded again, also when that fails. */
  data: Data | null;
};

export const nothingHeld: Keyed<never> = { key: null, status: "loading", data: null };

/** What is held of this key. Of any other, nothing is there yet. */
export function heldOf<Data>(held: Keyed<Data>, key: string): Keyed<Data> {
  return held.key === key ? held : nothingHeld;
}

type Place<Data> = {
  read: (state: RootState) => Keyed<Data>;
  write: (held: Keyed<Data>) => Action;
};

/**
 * Loads the data of a key into its place. `load` answers null or throws when it fails. An answer
 * that comes when the place already belongs to another key is dropped, and null is given back.
 */
export function* loadKeyed<Data>(
  place: Place<Data>,
  key: string,
  load: () => Promise<Data | null>,
) {
  const before = heldOf(yield* select(place.read), key);
  yield* put(place.write({ key, status: "loading", data: before.data }));
  let data: Data | null = null;
  try {
    data = yield* call(load);
  } catch (error) {
    log.error("cannot load", error);
  }
  const now = yield* select(place.read);
  if (now.key !== key) return null;
  yield* put(
    place.write(
      data === null ? { ...now, status: "failed" } : { key, status: "ready", data },
    ),
  );
  return data;
}
