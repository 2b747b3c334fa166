import { StackActions, useNavigation } from "@react-navigation/native";
import { goBack } from "@/kit/navigation";
import { memberID } from "@/data/member";

/**
 * The way back of the pages around the member page, given the first route of their stack: a page that
 * was opened by itself leads to the member page. Guests have none, and return to where they came from.
 */
export function useBackMember(firstRoute: string): () => void {
  const navigation = useNavigation();

  return () => {
    if (firstRoute === "Member" || !memberID()) goBack();
    else navigation.dispatch(StackActions.replace("Member"));
  };
}
