import { shelfSlice } from "../shelf/shelfSlice";
import { MyWordBook } from "./MyWordBook";

export const { actionTypes, actions, reducer, saga } = shelfSlice(
  "myWordBook",
  MyWordBook,
);
