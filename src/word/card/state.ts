import { mergeReducer } from "@/kit/slice";
import type { ActionOf } from "@/kit/slice";

/** How the open list shows each word, by the word's id. */
export type CardState = {
  viewModeIndexes: Record<string, number>;
  favorites: Record<string, boolean>;
  beVieweds: Record<string, boolean>;
};

const initialState: CardState = { viewModeIndexes: {}, favorites: {}, beVieweds: {} };

export const actionTypes = {
  UPDATE_STATE: "card/UPDATE_STATE",
  UPDATE_BE_VIEWEDS: "word_card/UPDATE_BE_VIEWEDS",
  RESET_VIEW_MODE_INDEXES: "word_card/RESET_VIEW_MODE_INDEXES",
} as const;

export const actions = {
  updateState: (payload: Partial<CardState>) => ({
    type: actionTypes.UPDATE_STATE,
    payload,
  }),
  updateBeVieweds: (wordCode: string) => ({
    type: actionTypes.UPDATE_BE_VIEWEDS,
    payload: { wordCode },
  }),
  /** All words show the first display mode again. */
  resetViewModeIndexes: () => ({ type: actionTypes.RESET_VIEW_MODE_INDEXES }),
};

export const reducer = mergeReducer(
  initialState,
  actionTypes,
  (state, action: ActionOf<typeof actions>) => {
    switch (action.type) {
      case actionTypes.UPDATE_BE_VIEWEDS: {
        const { wordCode } = action.payload;
        return { ...state, beVieweds: { ...state.beVieweds, [wordCode]: true } };
      }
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
