import { mergeReducer } from "@/kit/slice";

/** A self-made word book. */
export type MyWordBookRow = {
  id: number;
  title: string;
  /** The study language's Chinese name. */
  language: string;
  createDate: string;
  /** How many words it holds, and how many it can hold. */
  used: number;
  capacity: number;
};

export type MyWordBookState = { myWordsBooks: MyWordBookRow[] };
const initialState: MyWordBookState = { myWordsBooks: [] };

export const actionTypes = {
  /** The words' slice has the same type: each merges what is sent to the other. */
  UPDATE_STATE: "myword/UPDATE_STATE",
} as const;

export const actions = {
  updateState: (payload: Partial<MyWordBookState>) => ({
    type: actionTypes.UPDATE_STATE,
    payload,
  }),
};

export const reducer = mergeReducer(initialState, actionTypes);
