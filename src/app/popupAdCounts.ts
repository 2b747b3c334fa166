import type { Store } from "redux";
import { actions } from "@/home/page/state";
import type { HomepageState } from "@/home/page/state";
import { readValue, writeValue } from "@/platform/keyValue";
import { log } from "@/platform/log";

type Counts = HomepageState["popupAdAppearCounter"];
const key = "homepage.popupAdAppearCounter";

/** Carries the counts of the popup advertisements from one run of the app to the next. */
export async function keepPopupAdCounts(store: Store<{ homepage: HomepageState }>) {
  const current = () => store.getState().homepage.popupAdAppearCounter;
  const stored = await readCounts();
  let written = stored;

  store.subscribe(() => {
    if (current() === written) return;
    written = current();
    writeValue(key, JSON.stringify(written)).catch((error) => log.error(key, error));
  });

  // What was counted while the stored counts were being read belongs to them.
  store.dispatch(actions.updateState({ popupAdAppearCounter: sum(stored, current()) }));
}

async function readCounts(): Promise<Counts> {
  try {
    const value: unknown = JSON.parse((await readValue(key)) ?? "{}");
    const isCount = (entry: [string, unknown]) => typeof entry[1] === "number";
    return Object.fromEntries(Object.entries(value ?? {}).filter(isCount));
  } catch (error) {
    log.error(key, error);
    return {};
  }
}

function sum(stored: Counts, counted: Counts): Counts {
  const total = { ...stored };
  for (const [id, count] of Object.entries(counted)) {
    total[id] = (total[id] ?? 0) + count;
  }
  return total;
}
