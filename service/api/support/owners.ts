import type { Store } from "../../store";

/** A thread goes by the id of its first message. */
export const ownsThread = (store: Store, uid: string, id: number): boolean =>
  store.row("SELECT 1 FROM tickets WHERE id = ? AND mainID = 0 AND member_uid = ?", [
    id,
    uid,
  ]) !== null;
