import { byTitle } from "@/shared/list/byTitle";
import { openBookSlice } from "../shelf/openBookSlice";
import type { Order } from "../shelf/openBookSlice";
import { MyWord } from "./MyWord";
import type { MyWordRow } from "./MyWord";

const byAge: Order<MyWordRow> = (a, b) => Number(a.id) - Number(b.id);

/** By the id of their option. */
const orders: Order<MyWordRow>[] = [byTitle, (a, b) => byTitle(b, a), byAge, "random"];

export const { actionTypes, actions, reducer, saga } = openBookSlice(
  "myWord",
  MyWord,
  orders,
);
