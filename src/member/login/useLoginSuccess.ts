import { startOverAt } from "@/kit/navigation";
import { useAppDispatch } from "@/kit/store";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { log } from "@/platform/log";
import { useTell } from "../form/useTell";
import { enterAs } from "./enterAs";
import type { SignedIn } from "./enterAs";

/** How every sign-in ends: the home area is the member's, and no way leads back to another's pages. */
export function useLoginSuccess() {
  const { translations } = useTranslate();
  const dispatch = useAppDispatch();
  const { tellError } = useTell();

  return async (member: SignedIn, account: string | null | undefined) => {
    try {
      await enterAs(dispatch, member, account);
      startOverAt("BottomTab");
    } catch (error) {
      log.error("sign-in", error);
      tellError(translations["Alert.Content.LoginContent4"]);
    }
  };
}
