import { mergeReducer } from "@/app/kit/slice";
import type { ProductCategory } from "@/data/catalogue";

export type MyCloudState = {
  isLoading: boolean;
  /** What the learner owns. */
  response: ProductCategory[];
};
const initialState: MyCloudState = { isLoading: false, response: [] };

export const actionTypes = {
  UPDATE_STATE: "myCloud/UPDATE_STATE",
  IS_LOADING: "myCloud/IS_LOADING",
  RESET: "myCloud/RESET",
} as const;

export const actions = {
  updateState: (payload: Partial<MyCloudState>) => ({
    type: actionTypes.UPDATE_STATE,
    payload,
  }),
  setLoading: (payload: boolean) => ({ type: actionTypes.IS_LOADING, payload }),
  reset: () => ({ type: actionTypes.RESET }),
};

export const reducer = mergeReducer(initialState, actionTypes);
