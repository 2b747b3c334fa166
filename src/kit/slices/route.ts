import type { ActionOf } from "../slice";

/** Where the book-audio player returns to. */
export type RouteState = {
  /** The screen that could last have opened the player. */
  backRoute: "" | "KIV" | "ShopGuide" | "Notification" | "Favorite" | "Member" | "Exam";
};
const initialState: RouteState = { backRoute: "" };

export const actionTypes = {
  SET_BACK_ROUTE: "route/SET_BACK_ROUTE",
} as const;

export const actions = {
  setRoute: (payload: RouteState["backRoute"]) => ({
    type: actionTypes.SET_BACK_ROUTE,
    payload,
  }),
};

export const reducer = (
  state = initialState,
  action: ActionOf<typeof actions>,
): RouteState =>
  action.type === actionTypes.SET_BACK_ROUTE ? { backRoute: action.payload } : state;
