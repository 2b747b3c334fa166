import type { Action } from "redux";
import { call, put } from "typed-redux-saga";
import { log } from "@/platform/log";

type SliceTypes = { UPDATE_STATE: string; RESET?: string };
type AnyAction = { type: string; payload?: unknown };

/** The actions that a slice's creators make, told apart by their type. */
export type ActionOf<Creators extends Record<string, (...args: never[]) => AnyAction>> =
  ReturnType<Creators[keyof Creators]>;

/** What all slices do alike: merge and reset. A slice's own cases go into `more`. */
export function mergeReducer<State extends object, Own extends AnyAction = AnyAction>(
  initialState: State,
  types: SliceTypes,
  more: (state: State, action: Own) => State = (state) => state,
) {
  return (state: State = initialState, action: AnyAction): State => {
    switch (action.type) {
      case types.UPDATE_STATE:
        return { ...state, ...(action.payload as Partial<State>) };
      case types.RESET:
        return initialState;
      default:
        return more(state, action as Own);
    }
  };
}

/**
 * Catches and logs what a worker throws. Otherwise the error would end the worker's watcher too,
 * and later taps would do nothing. `whenItFails` is an action for the store, or a function that
 * tells the learner, like `tellFailure`.
 */
export function safely<A extends Action<string>>(
  worker: (action: A) => Generator,
  whenItFails?: Action | ((action: A) => void),
) {
  return function* (action: A) {
    try {
      yield* call(worker, action);
    } catch (error) {
      log.error(action.type, error);
      if (typeof whenItFails === "function") whenItFails(action);
      else if (whenItFails) yield* put(whenItFails);
    }
  };
}
