/** Tells all sounds that a video starts. Nothing is stored. */
export const actionTypes = { PLAY_VIDEO: "adVideo/PLAY_VIDEO" } as const;

export const actions = { playVideo: () => ({ type: actionTypes.PLAY_VIDEO }) };
