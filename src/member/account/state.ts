import type { ActionOf } from "@/app/kit/slice";

export type UserState = {
  /** The member's id; null for a guest. */
  userID: string | null;
};
const initialState: UserState = { userID: null };

export const actionTypes = {
  FETCH_USER_INFO: "user/FETCH_USER_INFO",
  USER_LOADED: "user/USER_LOADED",
} as const;

export const actions = {
  fetchUserInfo: () => ({ type: actionTypes.FETCH_USER_INFO }),
  userLoaded: (payload: UserState) => ({ type: actionTypes.USER_LOADED, payload }),
};

export function reducer(
  state = initialState,
  action: ActionOf<typeof actions>,
): UserState {
  return action.type === actionTypes.USER_LOADED ? action.payload : state;
}
