import { Image, StyleSheet, View } from "react-native";
import magnifier from "@/assets/screen/AudioPlayer/kiv_icon_search.png";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { Icon } from "@/widgets/Icon";
import { Press } from "@/widgets/Press";
import { TextInput } from "@/widgets/Text";
import { Colors, colors, constant, type } from "@/widgets/theme";

type Props = { value: string; onChange: (text: string) => void };

export function SearchBar({ value, onChange }: Props) {
  const { translations } = useTranslate();
  const hint = translations["Search.Screen.SearchBar"];

  return (
    <View style={styles.bar}>
      <Image source={magnifier} />
      <TextInput
        autoFocus
        accessibilityLabel={hint}
        placeholder={hint}
        placeholderTextColor={colors.gray01}
        returnKeyType="search"
        autoCorrect={false}
        selectionColor={Colors.themeColor}
        underlineColorAndroid="transparent"
        style={styles.field}
        value={value}
        onChangeText={onChange}
      />
      {value ? (
        <Press
          accessibilityLabel={translations["Search.Records.Delete"]}
          hitSlop={10}
          onPress={() => onChange("")}
        >
          <Icon name="x-circle" size={20} color={colors.gray01} />
        </Press>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    height: 36,
    paddingHorizontal: 12,
    borderRadius: 18,
    backgroundColor: constant.WHITE,
  },
  field: {
    ...type.fs16,
    flex: 1,
    minWidth: 0,
    height: 36,
    color: Colors.darkText,
  },
});
