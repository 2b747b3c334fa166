import { useState } from "react";
import { NeumorphismButton } from "@/widgets/buttons/NeumorphismButton";
import {
  FilterSelect2,
  LanguageSelect2,
  ModalSelect2,
  SettingSelect2,
  UpdateSelect2,
} from "@/widgets/picker/Select2";
import { Text } from "@/widgets/Text";
import { Colors } from "@/widgets/theme";
import { Section } from "./Section";

const countries = [
  { id: "A", name: "臺灣", checked: true },
  { id: "B", name: "Việt Nam" },
  { id: "C", name: "日本" },
  { id: "D", name: "Hà Nội" },
  { id: "E", name: "a b" },
];

const interests = ["旅行", "美食", "音樂", "日本語能力試驗"].map((name) => ({
  id: name,
  name,
  checked: true,
}));

export function PickerExamples() {
  const [isOpen, setIsOpen] = useState(false);
  const [report, setReport] = useState("");
  const picker = {
    data: countries,
    colorTheme: "black",
    onSelect: (ids: string[]) => setReport(ids.join() || "nothing"),
  };

  return (
    <Section title="Pickers" isColumn>
      <Text accessibilityLabel="Report">{report}</Text>
      <UpdateSelect2 {...picker} isSelectSingle title="請選擇地區" popupTitle="表單" />
      <UpdateSelect2
        {...picker}
        data={interests}
        title="興趣"
        popupTitle="興趣"
        onRemoveItem={(ids: string[]) => setReport(`left: ${ids.join()}`)}
      />
      <SettingSelect2 {...picker} isSelectSingle title="30" popupTitle="設定" />
      <LanguageSelect2 {...picker} isSelectSingle title="語言" popupTitle="介面語言" />
      <FilterSelect2
        {...picker}
        title="主題"
        popupTitle="篩選"
        renderSelectedTitle={(chosen) => `主題 (${chosen.length})`}
      />
      <FilterSelect2
        {...picker}
        disabled
        isSelectSingle
        title="排序"
        popupTitle="不能按"
      />
      <FilterSelect2 {...picker} data={[]} title="沒有選項" />
      <NeumorphismButton
        text="選擇語系"
        width={140}
        height={44}
        borderRadius={22}
        onPress={() => setIsOpen(true)}
      />
      <ModalSelect2
        {...picker}
        isSelectSingle
        colorTheme={Colors.modalPicker}
        popupTitle="語系"
        selectModalShow={isOpen}
        setSelectModalShow={setIsOpen}
      />
    </Section>
  );
}
