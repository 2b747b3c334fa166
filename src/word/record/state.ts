/** Holds nothing: the learner's records live in the user database. */
export type WordRecordState = Record<string, never>;
const initialState: WordRecordState = {};

export const reducer = (state = initialState): WordRecordState => state;
