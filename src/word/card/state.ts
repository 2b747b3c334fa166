import { mergeReducer } from "@/app/kit/slice";
import type { SkillScore } from "@/data/words/DecoratedWord";

/** How the open list shows each word, by the word's id. */
export type CardState = {
  viewModeIndexes: Record<string, number>;
  favorites: Record<string, boolean>;
  beVieweds: Record<string, boolean>;
  scores: Record<string, { analysis: SkillScore[]; progress: number }>;
};

const initialState: CardState = {
  viewModeIndexes: {},
  favorites: {},
  beVieweds: {},
  scores: {},
};

export const actionTypes = {
  UPDATE_STATE: "card/UPDATE_STATE",
} as const;

export const actions = {
  updateState: (payload: Partial<CardState>) => ({
    type: actionTypes.UPDATE_STATE,
    payload,
  }),
};

export const reducer = mergeReducer(initialState, actionTypes);
