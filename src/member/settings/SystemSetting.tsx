import { View } from "react-native";
import { attempt } from "@/kit/failure";
import icon from "@/assets/screen/Member/all_icon_recommendation.png";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { BasicSettings } from "./BasicSettings";
import { CollapsableHeader } from "./CollapsableHeader";
import { LanguageSettings } from "./LanguageSettings";
import { recommend } from "./recommend";

/** The second tab of the member page. */
export const SystemSetting = () => (
  <View>
    <BasicSettings />
    <LanguageSettings />
    <Recommendation />
  </View>
);

function Recommendation() {
  const { translations } = useTranslate();

  return (
    <CollapsableHeader
      icon={icon}
      title={translations["Member.SystemSetting.Recommendation"]}
      onPress={() => attempt(recommend())}
    />
  );
}
