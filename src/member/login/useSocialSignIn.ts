import { useNavigation } from "@react-navigation/native";
import { goTo } from "@/kit/navigation";
import { signInSocial } from "@/data/client/members";
import type { SocialMode } from "@/data/client/members";
import { getDomainName } from "@/data/settings";
import { thisPhone } from "@/data/SystemInfoService";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { log } from "@/platform/log";
import { currentNetwork } from "@/platform/network";
import { signInAtProvider } from "@/platform/providerSignIn";
import type { useSubmit } from "../form/useSubmit";
import { useTell } from "../form/useTell";
import { registerWithoutInfo } from "../register/registration";
import type { useLoginSuccess } from "./useLoginSuccess";

type Options = {
  submit: ReturnType<typeof useSubmit>["submit"];
  loginSuccess: ReturnType<typeof useLoginSuccess>;
  networkErrorMessage: () => void;
};

/**
 * Signs in through Google, Facebook or Apple. Learners whom the service doesn't know yet are
 * registered.
 */
export function useSocialSignIn(options: Options) {
  const { submit, loginSuccess, networkErrorMessage } = options;
  const { translations } = useTranslate();
  const { warn, tellError, unexpected } = useTell();
  const navigation = useNavigation();

  const signIn = async (socialMode: SocialMode) => {
    const { isReachable } = await currentNetwork();
    if (!isReachable) return tellError(translations["Alert.Content.LoginContent2"]);
    const answer = await signInAtProvider(socialMode, getDomainName());
    if (answer.kind === "noPlayServices") {
      return tellError(translations["Alert.Content.LoginContent3"]);
    }
    if (answer.kind === "signedIn")
      signInUsingSocial(socialMode, answer.id, answer.email);
  };

  const signInUsingSocial = (
    socialMode: SocialMode,
    socialID: string,
    registerEmail?: string,
  ) =>
    submit(
      () => signInSocial({ socialMode, socialID, ...thisPhone() }, networkErrorMessage),
      (answer) => {
        if (!answer) return;
        if (answer.status === 200) {
          return loginSuccess(answer.results, answer.results?.mobile);
        }
        if (answer.status !== 201) return tellError(answer.Msg || unexpected);
        if (socialMode === "Apple") {
          return registerApple(socialID, registerEmail || socialID.slice(0, 20));
        }
        goTo("MemberRegister", {
          registerMethod: socialMode,
          socialID,
          registerEmail,
          isAppDBDownloaded: true,
        });
      },
    );

  const registerApple = async (socialID: string, account: string) => {
    const { member, status, Msg } = await registerWithoutInfo("Apple", socialID, account);
    // A learner who has left the page is not signed in now, but can be from the next try on.
    if (!navigation.isFocused()) return;
    if (member) return loginSuccess(member, account);
    // In Chinese, whatever the app speaks.
    if (status === 499) return warn("異常錯誤，請聯繫客服。");
    warn(Msg || translations["Alert.Content.SMSDateError"]);
  };

  /** A provider that fails tells so itself. */
  return (socialMode: SocialMode) => {
    signIn(socialMode).catch((error) => log.warn(`sign-in at ${socialMode}`, error));
  };
}
