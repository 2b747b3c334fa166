import { mergeReducer } from "@/kit/slice";
import type { ActionOf } from "@/kit/slice";

/** What the word list shows of its words. */
export type SidesState = {
  /** By the word's id: which side of it the open list shows. */
  viewModeIndexes: Record<string, number>;
};

const initialState: SidesState = { viewModeIndexes: {} };

export const actionTypes = {
  UPDATE_STATE: "card/UPDATE_STATE",
  RESET_VIEW_MODE_INDEXES: "word_card/RESET_VIEW_MODE_INDEXES",
} as const;

export const actions = {
  updateState: (payload: Partial<SidesState>) => ({
    type: actionTypes.UPDATE_STATE,
    payload,
  }),
  /** All words go back to the first step of the display mode. */
  resetViewModeIndexes: () => ({ type: actionTypes.RESET_VIEW_MODE_INDEXES }),
};

export const reducer = mergeReducer(
  initialState,
  actionTypes,
  (state, action: ActionOf<typeof actions>) => {
    switch (action.type) {
      case actionTypes.RESET_VIEW_MODE_INDEXES: {
        const ids = Object.keys(state.viewModeIndexes);
        return {
          ...state,
          viewModeIndexes: Object.fromEntries(ids.map((id) => [id, 0])),
        };
      }
      default:
        return state;
    }
  },
);
