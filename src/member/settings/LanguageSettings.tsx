import { StyleSheet, View } from "react-native";
import icon from "@/assets/screen/Member/all_icon_language.png";
import { interfaceLanguages } from "@/i18n/languages";
import { attempt } from "@/kit/failure";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useRoomAcross } from "@/widgets/DeviceDimensions";
import { LanguageSelect2 } from "@/widgets/picker/Select2";
import { Text } from "@/widgets/Text";
import { constant } from "@/widgets/theme";
import { CollapsableHeader } from "./CollapsableHeader";
import { Item } from "./Item";

export function LanguageSettings() {
  const { translations } = useTranslate();
  const title = translations["Member.SystemSetting.Layout"];

  return (
    <CollapsableHeader icon={icon} title={title}>
      <Item title={title}>
        <LanguageSelect />
      </Item>
    </CollapsableHeader>
  );
}

/** Every text changes at once. */
function LanguageSelect() {
  const { appLanguage, changeLanguage } = useTranslate();
  const minWidth = useRoomAcross() * 0.17;
  const languages = interfaceLanguages.map((name, index) => ({
    id: index + 1,
    name,
    checked: name === appLanguage,
  }));

  return (
    <View style={styles.choice}>
      <LanguageSelect2
        title={appLanguage}
        data={languages}
        isSelectSingle
        showSearchBox={false}
        colorTheme={constant.BLACK}
        style={[styles.trigger, { minWidth }]}
        selectedTitleStyle={styles.text}
        onSelect={(_ids, [language]) =>
          language && attempt(changeLanguage(language.name))
        }
      />
      <Text style={styles.text}>{">"}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  choice: { flexDirection: "row", alignItems: "center", gap: 4 },
  trigger: { alignItems: "flex-end" },
  text: { fontSize: 15, color: "#898989" },
});
