import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";
import { attempt } from "@/kit/failure";
import { goTo } from "@/kit/navigation";
import { useQuery } from "@/kit/useQuery";
import { updateMember } from "@/data/client/members";
import { memberID } from "@/data/member";
import { readMemberProfile, storeMemberProfile } from "@/data/memberProfile";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { AudioFloatButton } from "@/shared/playerButton/AudioFloatButton";
import { ReadFailed } from "@/widgets/ReadFailed";
import { Colors } from "@/widgets/theme";
import { AccountPage } from "../form/AccountPage";
import { ProfileFields } from "../form/ProfileFields";
import { asksRegion, findFault, useProfileForm } from "../form/profileForm";
import { SubmitButton } from "../form/SubmitButton";
import { useSubmit } from "../form/useSubmit";
import { useTell } from "../form/useTell";
import { useBackMember } from "../useBackMember";

/** Members correct what they once told of themselves. */
export function UpdateInfoScreen() {
  const { translations } = useTranslate();
  const back = useBackMember();
  const { warn, unexpected } = useTell();
  const { isBusy, submit } = useSubmit();
  const stored = useQuery(readMemberProfile);
  const known = stored.data;
  const { profile, change, startOver } = useProfileForm({
    name: known?.name ?? "",
    birthday: known?.birthday ?? "",
    backupEmail: known?.backup_email ?? "",
    education: known?.education ?? "",
    occupation: known?.occupation ?? "",
    area: known?.area ?? "",
    gender: known?.gender ?? "",
  });
  const hasRegion = asksRegion(known?.countryCode ?? null);

  const open = useEffectEvent(startOver);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) open();
  }, [isFocused]);

  const save = () => {
    const fault = findFault(profile, hasRegion);
    if (fault) return warn(translations[fault]);
    const told = { ...profile, area: hasRegion ? profile.area : (known?.country ?? "") };
    const UID = memberID() ?? "";
    submit(
      async () => {
        const answer = await updateMember({ UID, ...told });
        // By then another learner may use the phone.
        const isTheirs = memberID() === UID;
        if (answer.status === 200 && isTheirs) attempt(storeMemberProfile(told));
        return answer;
      },
      ({ status, Msg }) => {
        if (status === 200) goTo("Member");
        else if (status === 499) warn(translations["Alert.Content.MemberInfo9"]);
        else warn(Msg || unexpected);
      },
    );
  };

  return (
    <AccountPage
      title={translations["Member.UpdateInfo.MemberInfoTitle"]}
      isBusy={isBusy}
      onBack={back}
      popup={<AudioFloatButton />}
    >
      {!known && stored.status === "failed" ? (
        <ReadFailed of={stored} themeColor={Colors.themeColor} />
      ) : (
        <>
          <ProfileFields profile={profile} change={change} hasRegion={hasRegion} />
          <SubmitButton text={translations["Alert.Title.Check"]} onPress={save} />
        </>
      )}
    </AccountPage>
  );
}
