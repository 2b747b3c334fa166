import type { Action } from "redux";
import { heldOf } from "./keyed";
import type { Keyed } from "./keyed";
import { keyOf } from "./keyedSlice";
import { useAppDispatch, useAppSelector } from "./store";
import type { RootState } from "./store";
import { useLoadInFront } from "./useLoadInFront";

/** A `keyedSlice`, or a place in another slice that is filled like one. */
type KeyedSlice<Request extends object, Data> = {
  actions: { fetchData: (request: Request) => Action };
  read: (state: RootState) => Keyed<Data>;
};

/**
 * What a page shows of the thing that it is opened with. It is loaded anew at each opening, and
 * whenever the page calls `load`.
 */
export function useKeyed<Request extends object, Data>(
  { actions, read }: KeyedSlice<Request, Data>,
  request: Request,
): Keyed<Data> & { load: () => void } {
  const dispatch = useAppDispatch();
  const key = keyOf(request);
  const held = heldOf(useAppSelector(read), key);

  const load = () => void dispatch(actions.fetchData(request));

  useLoadInFront(load, key, held.status === "failed");
  return { ...held, load };
}
