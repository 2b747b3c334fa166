export { actionTypes, actions, reducer } from "./state";
export { saga } from "./workers";
