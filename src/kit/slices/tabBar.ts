import type { ActionOf } from "../slice";

export type TabBarState = {
  /** The indicator jumps to the pressed tab instead of springing there. */
  disableAnimation: boolean;
};
const initialState: TabBarState = { disableAnimation: false };

export const actionTypes = {
  SET_ANIMATION: "word/SET_ANIMATION",
} as const;

export const actions = {
  setAnimation: (payload: boolean) => ({ type: actionTypes.SET_ANIMATION, payload }),
};

export function reducer(
  state = initialState,
  action: ActionOf<typeof actions>,
): TabBarState {
  return action.type === actionTypes.SET_ANIMATION
    ? { disableAnimation: !action.payload }
    : state;
}
