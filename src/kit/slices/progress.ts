import type { ActionOf } from "../slice";

export type ProgressState = {
  /** The app waits for the server: forms show that they are busy. */
  proState: boolean;
};
const initialState: ProgressState = { proState: false };

export const actionTypes = {
  SET_PROGRESS: "SET_PROGRESS",
} as const;

export const actions = {
  setProgress: (payload: boolean) => ({ type: actionTypes.SET_PROGRESS, payload }),
};

export function reducer(
  state = initialState,
  action: ActionOf<typeof actions>,
): ProgressState {
  return action.type === actionTypes.SET_PROGRESS ? { proState: action.payload } : state;
}
