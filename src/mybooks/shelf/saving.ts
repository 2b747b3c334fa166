import { tellNotStored } from "@/kit/failure";

/** Tells a form how its save went. */
export type Done = (isStored: boolean) => void;

/** A save has failed. The form stays as it is, for the next try. */
export function tellForm({ payload }: { payload: { done: Done } }) {
  tellNotStored();
  payload.done(false);
}
