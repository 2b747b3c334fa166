import { useAppSelector } from "@/kit/store";
import { useLoaded } from "@/kit/useLoaded";
import { guestID } from "@/data/member";
import * as myCloud from "./state";

/** Guests own the free samples. */
export function useMyCloud() {
  const memberUID = useAppSelector((state) => state.user.userID) ?? guestID;
  return useLoaded(myCloud.source, { memberUID });
}
