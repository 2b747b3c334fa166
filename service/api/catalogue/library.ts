import type { Book } from "../../content/catalogue/books";
import type { Store } from "../../store";

/** There is no shop here: members own every exam and conversation, guests the free samples. */
export function ownedBy(uid: string | null, store: Store): (book: Book) => boolean {
  const isMember = store.row("SELECT 1 FROM members WHERE uid = ?", [uid]) !== null;
  return ({ area, isFree }) =>
    (area === "exam" || area === "conversation") && (isMember || isFree === true);
}
