import {
  StackActions,
  useNavigation,
  useNavigationState,
} from "@react-navigation/native";
import { usePage } from "@/kit/page";
import { memberID } from "@/data/member";

/**
 * The way back from the pages that belong to the member page. It leads to the member page even when
 * one of them was opened without it. Guests have no member page, and return to where they came from.
 */
export function useBackMember(): () => void {
  const { goBack } = usePage();
  const navigation = useNavigation();
  const firstRoute = useNavigationState((state) => state.routes[0].name);

  return () => {
    if (firstRoute === "Member" || !memberID()) goBack();
    else
      navigation.dispatch({
        ...StackActions.replace("Member"),
        target: navigation.getState()?.key,
      });
  };
}
