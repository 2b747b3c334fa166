import { startOverAt } from "@/kit/navigation";
import { actions as user } from "@/kit/slices/user";
import { useAppDispatch } from "@/kit/store";
import { switchToGuest } from "@/data/userContext";

/** Ends the sign-in on this phone. What the member has learned stays here for their next one. */
export function useLogout() {
  const dispatch = useAppDispatch();

  const logout = async () => {
    await switchToGuest();
    // The store starts anew, and with it the book-audio player falls silent.
    dispatch(user.fetchUserInfo());
    startOverAt("BottomTab");
  };
  return { logout };
}
