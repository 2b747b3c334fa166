import { useNavigation, useRoute } from "@react-navigation/native";
import { startOverBelow } from "@/kit/navigation";
import { useAppDispatch } from "@/kit/store";
import type { SocialMode } from "@/data/client/members";
import { log } from "@/platform/log";
import { enterAs } from "../login/enterAs";
import { inTurn, registerWithoutInfo } from "./registration";

/**
 * Makes a member of a learner from a provider while they fill in the form, so that nobody is lost who
 * never finishes it. Nothing is said when it fails: the form may still succeed.
 */
export function useDirectRegistration() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { key } = useRoute();

  return (socialMode: SocialMode, socialID: string, email: string | null) => {
    inTurn(async () => {
      const { member, status } = await registerWithoutInfo(socialMode, socialID, email);
      if (!member) return log.warn("direct registration refused", status);
      // A learner who has gone back beyond the registration has given it up, and is not signed in now.
      const { routes } = navigation.getState() ?? { routes: [] };
      if (!routes.some((route) => route.key === key)) return;
      await enterAs(dispatch, member, email);
      startOverBelow("MemberInfoPick", "BottomTab");
    }).catch((error) => log.warn("direct registration", error));
  };
}
