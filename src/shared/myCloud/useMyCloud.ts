import { useAppSelector } from "@/kit/store";
import { useKeyed } from "@/kit/useKeyed";
import { guestID } from "@/data/member";
import { useTranslate } from "@/i18n/LocalizationProvider";
import * as myCloud from "./state";

/** Guests own the free samples. */
export function useMyCloud() {
  const { langKey } = useTranslate();
  const memberUID = useAppSelector((state) => state.user.userID) ?? guestID;
  return useKeyed(myCloud, { lang: langKey, memberUID });
}
