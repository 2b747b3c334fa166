import { mergeReducer } from "@/kit/slice";

/** A sentence of a self-made card. */
export type MySentenceRow = {
  id: string;
  card_id: number;
  sentence: string;
  translation: string;
  beViewed: number;
  /** The recording's address. */
  voice: string | null;
  enableField: string[] | null;
  createdAt: string;
};

export type MySentenceState = {
  myCardSentences: MySentenceRow[];
  mySentence: Partial<MySentenceRow>;
};
const initialState: MySentenceState = { myCardSentences: [], mySentence: {} };

export const actionTypes = {
  UPDATE_STATE: "mySentence/UPDATE_STATE",
} as const;

export const actions = {
  updateState: (payload: Partial<MySentenceState>) => ({
    type: actionTypes.UPDATE_STATE,
    payload,
  }),
};

export const reducer = mergeReducer(initialState, actionTypes);
