import type { Book } from "../../content/catalogue/books";
import type { Store } from "../../store";
import { isMember } from "../members/accounts";

/** There is no shop here: members own every exam and conversation, guests the free samples. */
export function ownedBy(uid: string | null, store: Store): (book: Book) => boolean {
  const ownsAll = isMember(store, uid);
  return ({ area, isFree }) =>
    (area === "exam" || area === "conversation") && (ownsAll || isFree === true);
}
