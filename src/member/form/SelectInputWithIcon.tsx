import { useTranslate } from "@/i18n/LocalizationProvider";
import { UpdateSelect2 } from "@/widgets/picker/Select2";
import type { OptionItem } from "@/widgets/picker/ticks";
import { IconRow, rowLook } from "./IconRow";

type Props = {
  /** A picture of the app. */
  iconSource: number;
  /** What is chosen, or what to choose. */
  title?: string;
  popupTitle: string;
  array: readonly OptionItem[];
  setOption: (name: string) => void;
};

/** One choice of a member's profile. */
export function SelectInputWithIcon({
  iconSource,
  title = "",
  popupTitle,
  array,
  setOption,
}: Props) {
  const { translations } = useTranslate();
  const placeholders = [
    translations["Login.MemberInfo.SelectEducation"],
    translations["Login.MemberInfo.SelectCareer"],
    translations["Login.MemberInfo.SelectRegion"],
    translations["Login.MemberInfo.SelectGender"],
  ];

  return (
    <IconRow iconSource={iconSource}>
      <UpdateSelect2
        isSelectSingle
        showSearchBox={false}
        colorTheme="black"
        data={array}
        title={title}
        popupTitle={popupTitle}
        cancelButtonText={translations["Alert.Title.Cancel"]}
        selectButtonText={translations["Alert.Title.Check"]}
        style={rowLook.line}
        selectedTitleStyle={placeholders.includes(title) ? rowLook.empty : rowLook.chosen}
        onSelect={(_ids, [chosen]) => chosen && setOption(chosen.name)}
      />
    </IconRow>
  );
}
