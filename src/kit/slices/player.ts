/** What a learner sets for all books. */
export type PlayerSettings = {
  /** Goes on to the next page at the end of a page. */
  isAutoSkipNext: boolean;
  /** The sleep timer's length in milliseconds. */
  clockTime: number;
};

/** Of the book-audio player's actions, those that other areas send or hear. */
export const actionTypes = {
  UPDATE_STATE: "kiv/UPDATE_STATE",
  DOWNLOAD_BEGINS: "kiv/DOWNLOAD_BEGINS",
  START_AUDIO_PLAY: "kiv/START_AUDIO_PLAY",
} as const;

export const actions = {
  /** A book that is open in the player obeys at once. */
  updateState: (payload: Partial<PlayerSettings>) => ({
    type: actionTypes.UPDATE_STATE,
    payload,
  }),
  /** For the home page, which offers book audio from then on. */
  downloadBegins: () => ({ type: actionTypes.DOWNLOAD_BEGINS }),
  startAudioPlay: () => ({ type: actionTypes.START_AUDIO_PLAY }),
};
