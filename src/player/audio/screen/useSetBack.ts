import { usePage } from "@/kit/page";
import { useAppSelector } from "@/kit/store";
import { useParams } from "@/kit/useParams";

/**
 * Gives the function that leaves the player. A learner who came back to a player that was open
 * already returns to the page below. After a scan, the way leads to the book-audio area, or to the
 * page that was last in front.
 */
export function useSetBack() {
  const { goBack, goOnTo } = usePage();
  const backRoute = useAppSelector((state) => state.route.backRoute);
  const isReturn = useParams<"AudioPlayer">()?.isReturn;

  return () => {
    if (isReturn) return void goBack();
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
