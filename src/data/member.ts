import { current } from "./current";

/** Every guest on every phone goes by this name. */
export const guestID = "temp_user";

/** The member who is signed in. Null for a guest, of whom the service is told nothing. */
export function memberID(): string | null {
  const { userID } = current;
  return userID && userID !== guestID ? userID : null;
}
