import { applyMiddleware, legacy_createStore as createStore } from "redux";
import type { Reducer } from "redux";
import createSagaMiddleware from "redux-saga";

/** A store with one slice in it, under its key, and with its workers running. */
export function sliceStore<State>(
  key: string,
  { reducer, saga }: { reducer: Reducer<State>; saga: () => Generator },
) {
  const workers = createSagaMiddleware();
  const root: Reducer<Record<string, State>> = (state, action) => ({
    [key]: reducer(state?.[key], action),
  });
  const store = createStore(root, applyMiddleware(workers));
  workers.run(saga);
  return { store, slice: () => store.getState()[key] };
}
