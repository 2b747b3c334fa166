import type { ActionOf } from "../slice";

/** Where the book-audio player returns to. */
export type RouteState = {
  /** The screen that could last have opened the player. */
  backRoute:
    "" | "KIV" | "ShopGuide" | "NotRoute" | "Notification" | "Favorite" | "Member";
  backBookCode: string;
};
const initialState: RouteState = { backRoute: "", backBookCode: "" };

export const actionTypes = {
  SET_BACK_ROUTE: "route/SET_BACK_ROUTE",
  SET_BOOK_CODE: "route/SET_BOOK_CODE",
} as const;

export const actions = {
  setRoute: (payload: RouteState["backRoute"]) => ({
    type: actionTypes.SET_BACK_ROUTE,
    payload,
  }),
  setBookCode: (payload: string) => ({ type: actionTypes.SET_BOOK_CODE, payload }),
};

export function reducer(
  state = initialState,
  action: ActionOf<typeof actions>,
): RouteState {
  switch (action.type) {
    case actionTypes.SET_BACK_ROUTE:
      return { ...state, backRoute: action.payload };
    case actionTypes.SET_BOOK_CODE:
      return { ...state, backBookCode: action.payload };
    default:
      return state;
  }
}
