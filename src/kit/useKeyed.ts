import { heldOf } from "./keyed";
import type { Keyed } from "./keyed";
import { keyOf } from "./keyedSlice";
import type { keyedSlice } from "./keyedSlice";
import { useAppDispatch, useAppSelector } from "./store";
import { useLoadInFront } from "./useLoadInFront";

type KeyedSlice<Request extends object, Data> = Pick<
  ReturnType<typeof keyedSlice<Request, Data>>,
  "actions" | "read"
>;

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
