import { takeLatest } from "typed-redux-saga";
import { loadKeyed, nothingHeld } from "./keyed";
import type { Keyed } from "./keyed";
import { mergeReducer, safely } from "./slice";
import type { RootState } from "./store";

/**
 * A slice for what the service says about one thing at a time. `name` is its key in the store.
 * `load` answers nothing or throws when it fails.
 */
export function keyedSlice<Request extends object, Data>(
  name: string,
  load: (request: Request) => Promise<Data | null | undefined>,
) {
  const actionTypes = {
    UPDATE_STATE: `${name}/UPDATE_STATE`,
    FETCH_DATA: `${name}/FETCH_DATA`,
  };
  const actions = {
    updateState: (payload: Keyed<Data>) => ({ type: actionTypes.UPDATE_STATE, payload }),
    fetchData: (payload: Request) => ({ type: actionTypes.FETCH_DATA, payload }),
  };
  const read = (state: RootState) => state[name as keyof RootState] as Keyed<Data>;

  return {
    actionTypes,
    actions,
    reducer: mergeReducer<Keyed<Data>>(nothingHeld, actionTypes),
    saga: function* () {
      yield* takeLatest(
        actionTypes.FETCH_DATA,
        safely(function* ({ payload }: ReturnType<typeof actions.fetchData>) {
          const place = { read, write: actions.updateState };
          yield* loadKeyed(place, keyOf(payload), async () => {
            return (await load(payload)) ?? null;
          });
        }),
      );
    },
    read,
  };
}

export const keyOf = (request: object) => Object.values(request).join(" ");
