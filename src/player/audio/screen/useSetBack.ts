import { goBack, goOnTo } from "@/kit/navigation";
import { useAppSelector } from "@/kit/store";

/** Gives the function that leaves the player: for the book-audio area, or for where it was opened. */
export function useSetBack() {
  const backRoute = useAppSelector((state) => state.route.backRoute);

  return () => {
    switch (backRoute) {
      case "":
      case "KIV":
        return goOnTo("KIV");
      case "Notification":
        return goOnTo("NotificationStack");
      case "Favorite":
        return goOnTo("FavoriteStack");
      case "Member":
        return goOnTo("MemberStack");
      default:
        goBack();
    }
  };
}
