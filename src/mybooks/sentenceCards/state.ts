import { mergeReducer } from "@/kit/slice";

/** A self-made card of sentences. */
export type MySentenceCardRow = {
  id: number;
  title: string;
  createDate: string;
  /** How many sentences it holds, and how many it can hold. */
  used: number;
  capacity: number;
};

export type MySentenceCardState = { mySentenceCards: MySentenceCardRow[] };
const initialState: MySentenceCardState = { mySentenceCards: [] };

export const actionTypes = {
  UPDATE_STATE: "mySentenceCard/UPDATE_STATE",
} as const;

export const actions = {
  updateState: (payload: Partial<MySentenceCardState>) => ({
    type: actionTypes.UPDATE_STATE,
    payload,
  }),
};

export const reducer = mergeReducer(initialState, actionTypes);
