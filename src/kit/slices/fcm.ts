import { call, put, takeLatest } from "typed-redux-saga";
import { registerToken } from "@/data/client/device";
import { memberID } from "@/data/member";
import { getDeviceToken } from "@/data/storageHelper";
import { safely } from "../slice";
import type { ActionOf } from "../slice";
import { actionTypes as user } from "./user";

export type FcmState = {
  /** Opens what the notification that started the app leads to. The home page runs it. */
  func: (() => void) | null;
  token: string | null;
};
const initialState: FcmState = { func: null, token: null };

export const actionTypes = {
  SET_NOTIFY_FUNCTION: "fcm/SET_NOTIFY_FUNCTION",
  SET_TOKEN: "fcm/SET_TOKEN",
  UPDATE_TOKEN: "fcm/UPDATE_TOKEN",
} as const;

export const actions = {
  setNotifyFunction: (payload: FcmState["func"]) => ({
    type: actionTypes.SET_NOTIFY_FUNCTION,
    payload,
  }),
  setToken: (payload: string) => ({ type: actionTypes.SET_TOKEN, payload }),
  /** The service learns the token as well, unless a guest uses the phone. */
  updateToken: (payload: string) => ({ type: actionTypes.UPDATE_TOKEN, payload }),
};

export function reducer(
  state = initialState,
  action: ActionOf<typeof actions>,
): FcmState {
  switch (action.type) {
    case actionTypes.SET_NOTIFY_FUNCTION:
      return { ...state, func: action.payload };
    case actionTypes.SET_TOKEN:
    case actionTypes.UPDATE_TOKEN:
      return { ...state, token: action.payload };
    default:
      return state;
  }
}

export function* saga() {
  yield* takeLatest(actionTypes.UPDATE_TOKEN, safely(register));
  yield* takeLatest(user.USER_LOADED, safely(tellNextLearner));
}

/** The phone's token belongs to whoever uses it now. */
function* tellNextLearner() {
  const token = yield* call(getDeviceToken);
  if (token) yield* put(actions.updateToken(token));
}

function* register({ payload: deviceToken }: ReturnType<typeof actions.updateToken>) {
  const memberUID = memberID();
  if (memberUID) yield* call(registerToken, { memberUID, deviceToken });
}
