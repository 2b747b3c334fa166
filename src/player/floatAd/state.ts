/** The learner has closed the player's advertisement, or followed it: until the next start it stays away. */
export type FloatAdState = { isDone: boolean };
const initialState: FloatAdState = { isDone: false };

export const actionTypes = { FINISH: "floatAd/FINISH" } as const;

export const actions = { finish: () => ({ type: actionTypes.FINISH }) };

export const reducer = (
  state = initialState,
  action: ReturnType<typeof actions.finish>,
): FloatAdState => (action.type === actionTypes.FINISH ? { isDone: true } : state);
