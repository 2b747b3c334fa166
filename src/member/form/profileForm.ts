import { useState } from "react";
import type { MemberProfile } from "@/data/client/members";
import type { TextKey } from "@/i18n/texts/types";

/**
 * Only members in Taiwan are asked for their region. For others, the country is stored in its place.
 */
export const asksRegion = (countryCode: string | null) => countryCode === "+886";

const blank: MemberProfile = {
  name: "",
  birthday: "",
  backupEmail: "",
  education: "",
  occupation: "",
  area: "",
  gender: "",
};

/** A member's profile while they write it: what is typed stands over what is `known` already. */
export function useProfileForm(known: Partial<MemberProfile> = {}) {
  const [typed, setTyped] = useState<Partial<MemberProfile>>({});
  const change = (changes: Partial<MemberProfile>) =>
    setTyped((before) => ({ ...before, ...changes }));
  const startOver = () => setTyped({});
  return { profile: { ...blank, ...known, ...typed }, change, startOver };
}

/** What to ask for first, if anything is missing. */
export function findFault(profile: MemberProfile, hasRegion: boolean): TextKey | null {
  if (!profile.name.trim()) return "Alert.Content.MemberInfo1";
  if (!profile.birthday) return "Alert.Content.MemberInfo2";
  if (!profile.backupEmail.trim()) return "Alert.Content.MemberInfo3";
  if (!profile.education) return "Alert.Content.MemberInfo4";
  if (!profile.occupation) return "Alert.Content.MemberInfo5";
  if (hasRegion && !profile.area) return "Alert.Content.MemberInfo6";
  return profile.gender ? null : "Alert.Content.MemberInfo7";
}
