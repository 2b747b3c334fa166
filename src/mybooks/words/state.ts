import { mergeReducer } from "@/kit/slice";

/** A word of a self-made book. */
export type MyWordRow = {
  id: string;
  book_id: number;
  enTitle: string;
  chTitle: string;
  type: string;
  beViewed: number;
  /** The recording's address. */
  voice: string | null;
  example: string | null;
  phrase: string | null;
  synonyms: string | null;
  antonym: string | null;
  derivatives: string | null;
  memo: string | null;
  /** The optional fields that are switched on. */
  enableField: string[] | null;
  accent: string | null;
};

export type MyWordState = {
  myWordsBookWords: MyWordRow[];
  myWordsBookWord: Partial<MyWordRow>;
};
const initialState: MyWordState = { myWordsBookWords: [], myWordsBookWord: {} };

export const actionTypes = {
  /** The books' slice has the same type: each merges what is sent to the other. */
  UPDATE_STATE: "myword/UPDATE_STATE",
} as const;

export const actions = {
  updateState: (payload: Partial<MyWordState>) => ({
    type: actionTypes.UPDATE_STATE,
    payload,
  }),
};

export const reducer = mergeReducer(initialState, actionTypes);
