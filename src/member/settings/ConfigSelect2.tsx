import { StyleSheet } from "react-native";
import { useRoomAcross } from "@/widgets/DeviceDimensions";
import { SettingSelect2 } from "@/widgets/picker/Select2";
import type { OptionItem } from "@/widgets/picker/ticks";
import { constant } from "@/widgets/theme";

type Props<Item extends OptionItem> = {
  popupTitle: string;
  /** Stands in for the choice as long as there is none. */
  title: string;
  data: readonly Item[];
  /** Gets nothing when nothing is chosen. */
  onSelect: (ids: Item["id"][], items: Item[]) => void;
};

/** One choice out of a few, as the settings show it. */
export function ConfigSelect2<Item extends OptionItem>(props: Props<Item>) {
  const minWidth = useRoomAcross() * 0.2;

  return (
    <SettingSelect2
      {...props}
      isSelectSingle
      showSearchBox={false}
      colorTheme={constant.BLACK}
      style={[styles.trigger, { minWidth }]}
      selectedTitleStyle={styles.text}
    />
  );
}

const styles = StyleSheet.create({
  trigger: {
    alignItems: "flex-end",
    paddingHorizontal: 0,
    borderWidth: 0,
  },
  text: { fontSize: 15, color: "#898989" },
});
