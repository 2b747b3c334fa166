import { UpdateSelect2 } from "@/widgets/picker/Select2";
import type { OptionItem } from "@/widgets/picker/ticks";
import { IconRow, rowLook } from "./IconRow";

type Props = {
  /** A picture of the app. */
  iconSource: number;
  /** What is chosen; as long as nothing is, the same as `popupTitle`. */
  title: string;
  popupTitle: string;
  array: readonly OptionItem[];
  setOption: (name: string) => void;
};

/** One choice of a member's profile. */
export function SelectInputWithIcon({
  iconSource,
  title,
  popupTitle,
  array,
  setOption,
}: Props) {
  return (
    <IconRow iconSource={iconSource}>
      <UpdateSelect2
        isSelectSingle
        showSearchBox={false}
        colorTheme="black"
        data={array}
        title={title}
        popupTitle={popupTitle}
        style={rowLook.line}
        selectedTitleStyle={title === popupTitle ? rowLook.empty : rowLook.chosen}
        onSelect={(_ids, [chosen]) => chosen && setOption(chosen.name)}
      />
    </IconRow>
  );
}
