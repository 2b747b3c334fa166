import { StyleSheet, View } from "react-native";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { UpdateSelect2 } from "@/widgets/picker/Select2";
import { Icon } from "@/widgets/Icon";
import { Text } from "@/widgets/Text";
import { Colors, colors, constant, space, type } from "@/widgets/theme";
import { countriesIn } from "./countries";
import { Flag } from "./Flag";

type Props = { country: string; setCountry: (country: string) => void };

export function CountryPicker({ country, setCountry }: Props) {
  const { translations, langKey } = useTranslate();
  const title = translations["Login.MemberRegister.RegionTitle"];
  const countries = countriesIn(langKey).map((each) => ({
    ...each,
    checked: each.id === country,
  }));

  return (
    <View style={styles.row}>
      <Text style={styles.label}>{title}</Text>
      <Flag country={country} />
      <UpdateSelect2
        isSelectSingle
        colorTheme={Colors.themeColor}
        data={countries}
        popupTitle={title}
        searchPlaceHolderText={title}
        renderPicture={({ id }) => <Flag country={String(id)} />}
        style={styles.choice}
        selectedTitleStyle={styles.name}
        onSelect={([chosen]) => chosen && setCountry(chosen)}
      />
      <View style={styles.caret}>
        <Icon name="caret-down" size={16} color={colors.gray01} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.sm,
    borderBottomWidth: 1,
    borderBottomColor: constant.LAYER_THREE_GRAY,
  },
  label: { ...type.fs16, color: Colors.darkText },
  choice: { flex: 1, paddingHorizontal: 0, borderWidth: 0 },
  caret: { position: "absolute", right: 4, pointerEvents: "none" },
  name: { ...type.fs16, color: constant.BLACK },
});
