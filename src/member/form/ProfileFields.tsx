import bag from "@/assets/screen/Landing/loading_icon_bag_outline.png";
import earth from "@/assets/screen/Landing/loading_icon_earth_outline.png";
import genderIcon from "@/assets/screen/Landing/loading_icon_gender_outline.png";
import mail from "@/assets/screen/Landing/loading_icon_mail_outline.png";
import school from "@/assets/screen/Landing/loading_icon_school_outline.png";
import type { MemberProfile } from "@/data/client/members";
import { useTranslate } from "@/i18n/LocalizationProvider";
import imageAssets from "@/widgets/imageAssets";
import { BirthdayRow } from "./BirthdayRow";
import { SelectInputWithIcon } from "./SelectInputWithIcon";
import { TextInputWithIcon } from "./TextInputWithIcon";
import { usePicker } from "./usePicker";

type Props = {
  profile: MemberProfile;
  change: (changes: Partial<MemberProfile>) => void;
  hasRegion: boolean;
};

const choices = [
  ["education", school, "Login.MemberInfo.SelectEducation"],
  ["occupation", bag, "Login.MemberInfo.SelectCareer"],
  ["area", earth, "Login.MemberInfo.SelectRegion"],
  ["gender", genderIcon, "Login.MemberInfo.SelectGender"],
] as const;

/** Where members tell of themselves, at the registration and later. */
export function ProfileFields({ profile, change, hasRegion }: Props) {
  const { translations } = useTranslate();
  const options = usePicker();

  return (
    <>
      <TextInputWithIcon
        iconSource={imageAssets.screen.landing.user}
        placeholder={translations["Login.MemberInfo.PlaceholderName"]}
        autoComplete="name"
        value={profile.name}
        onChangeText={(name) => change({ name })}
      />
      <BirthdayRow
        birthday={profile.birthday}
        setBirthday={(birthday) => change({ birthday })}
      />
      <TextInputWithIcon
        iconSource={mail}
        placeholder={translations["Login.MemberInfo.PlaceholderEmail"]}
        autoComplete="email"
        autoCapitalize="none"
        value={profile.backupEmail}
        onChangeText={(backupEmail) => change({ backupEmail })}
      />
      {choices.map(([field, icon, ask], index) =>
        field === "area" && !hasRegion ? null : (
          <SelectInputWithIcon
            key={field}
            iconSource={icon}
            title={profile[field] || translations[ask]}
            popupTitle={translations[ask]}
            array={options[index].map((option) => ({
              ...option,
              checked: option.name === profile[field],
            }))}
            setOption={(name) => change({ [field]: name })}
          />
        ),
      )}
    </>
  );
}
