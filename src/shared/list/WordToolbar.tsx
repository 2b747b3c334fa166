import { Image, StyleSheet, View } from "react-native";
import { useTranslate } from "@/i18n/LocalizationProvider";
import DeviceDimensions from "@/widgets/DeviceDimensions";
import imageAssets from "@/widgets/imageAssets";
import { Press } from "@/widgets/Press";
import { Surface } from "@/widgets/Surface";
import { Text } from "@/widgets/Text";
import { Colors, colors, type } from "@/widgets/theme";

export type ToolbarData = { blocks?: { id: string; title: string; value: string }[] };

type Props = { data?: ToolbarData; onBtnPress?: (id: string) => void };

/** The strip above a list of words: how they are shown, and in which order. */
export const WordToolbar = ({ data, onBtnPress }: Props) => (
  <Surface style={styles.bar}>
    {data?.blocks?.map(({ id, title, value }) => (
      <View key={id} style={styles.block}>
        <Image source={imageAssets.common.filter} />
        <Text style={styles.title}>{title}</Text>
        <View style={styles.divider} />
        <Press
          accessibilityLabel={`${title} ${value}`}
          hitSlop={{ top: 8, bottom: 8 }}
          style={styles.choice}
          onPress={() => onBtnPress?.(id)}
        >
          <Text numberOfLines={1} style={styles.value}>
            {value}
          </Text>
        </Press>
      </View>
    ))}
  </Surface>
);

/** The toolbar of a list that is shown in this way and order. */
export function useListToolbar(display: string, order: string): ToolbarData {
  const { translations } = useTranslate();
  return {
    blocks: [
      {
        id: "show",
        title: translations["Word.WordList.OptionTitleDisplay"],
        value: display,
      },
      { id: "sort", title: translations["Word.WordList.OptionTitleSort"], value: order },
    ],
  };
}

const isNarrow = DeviceDimensions.ScreenWidth < 360;
const text = isNarrow ? { fontSize: 11 } : type.fs12;

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignSelf: "center",
    width: "90%",
    height: 28,
    borderRadius: 7,
  },
  block: {
    // The longer text gets more room where both hardly fit.
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: isNarrow ? 4 : 6,
  },
  title: { ...text, flexShrink: 0, marginLeft: 4, color: Colors.darkText },
  divider: {
    width: 1,
    height: 15,
    marginHorizontal: isNarrow ? 5 : 8,
    backgroundColor: colors.gray03,
  },
  choice: { flexGrow: 1, flexShrink: 1, alignSelf: "stretch", justifyContent: "center" },
  value: { ...text, color: colors.text },
});
