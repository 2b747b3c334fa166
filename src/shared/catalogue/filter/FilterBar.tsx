import type { ReactNode } from "react";
import { Image, StyleSheet, View } from "react-native";
import type { StyleProp, ViewStyle } from "react-native";
import type { FilterDefinition } from "@/data/catalogue";
import { useTranslate } from "@/i18n/LocalizationProvider";
import imageAssets from "@/widgets/imageAssets";
import { FilterSelect2 } from "@/widgets/picker/Select2";
import { Text } from "@/widgets/Text";
import { Colors } from "@/widgets/theme";
import { StandardNeomorph } from "../press/NeomorphButton";

type BarProps = {
  title?: string;
  tintColor?: string;
  style?: StyleProp<ViewStyle>;
  /** The pickers. */
  children: ReactNode;
};

export function FilterBar({
  title,
  tintColor = Colors.themeColor,
  style,
  children,
}: BarProps) {
  const { translations } = useTranslate();

  return (
    <StandardNeomorph style={[styles.bar, style]}>
      <Image
        source={imageAssets.common.filter}
        tintColor={tintColor}
        resizeMode="stretch"
        style={styles.icon}
      />
      <Text numberOfLines={1} style={[styles.title, { color: tintColor }]}>
        {title ?? translations["KIV.SelectBar.Select"]}
      </Text>
      <View style={styles.divider} />
      {children}
    </StandardNeomorph>
  );
}

type ButtonProps = {
  data: FilterDefinition;
  /** The chosen ids. */
  selected?: readonly string[];
  disabled?: boolean;
  titleBase: string;
  isSelectSingle?: boolean;
  /** Names the choice in the place of the title; otherwise the choices are counted. */
  showsChoice?: boolean;
  onSelect: (filterId: string, ids: string[]) => void;
};

/** One picker of the bar. */
export const FilterButton = ({
  data,
  selected = [],
  disabled,
  titleBase,
  isSelectSingle = true,
  showsChoice,
  onSelect,
}: ButtonProps) => (
  <FilterSelect2
    data={data.list.map((option) => ({
      ...option,
      checked: selected.includes(option.id),
    }))}
    title={titleBase}
    popupTitle={titleBase}
    isSelectSingle={isSelectSingle}
    showSearchBox={false}
    colorTheme="black"
    disabled={disabled}
    style={styles.picker}
    renderSelectedTitle={(chosen) =>
      showsChoice ? chosen[0].name : `${titleBase} (${chosen.length})`
    }
    onSelect={(ids) => onSelect(data.id, ids.map(String))}
  />
);

const styles = StyleSheet.create({
  bar: { flexDirection: "row", alignItems: "center", height: 28, marginVertical: 8 },
  icon: { width: 14.7, height: 10.7, marginLeft: 10.9, marginRight: 4 },
  title: { flexShrink: 0, fontSize: 12 },
  divider: { width: 0.5, height: 14, marginLeft: 10.7, backgroundColor: "#999999" },
  picker: { paddingHorizontal: 5.3 },
});
