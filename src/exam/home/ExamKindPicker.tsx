import { goTo } from "@/kit/navigation";
import { useLoaded } from "@/kit/useLoaded";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { ModalSelect2 } from "@/widgets/picker/Select2";
import { Colors } from "@/widgets/theme";
import { home } from "../books/state";

type Props = { isOpen: boolean; setIsOpen: (isOpen: boolean) => void };

/** Chooses a kind of exam, and shows the catalogue's books for it. */
export function ExamKindPicker({ isOpen, setIsOpen }: Props) {
  const { translations } = useTranslate();
  const kinds = useLoaded(home, {}).data?.examType;

  return (
    <ModalSelect2
      selectModalShow={isOpen}
      setSelectModalShow={setIsOpen}
      isSelectSingle
      staysTicked
      data={kinds ?? []}
      title={translations["Exam.Menu.SelectExamButton"]}
      colorTheme={Colors.modalPicker}
      onSelect={(ids) => {
        if (ids.length === 0) return;
        goTo("ProductOverviewScreen", {
          themeColor: Colors.wordTheme,
          filter: {
            topic: { disabled: true, data: ["exam"] },
            tags: { disabled: true, data: ids.map(String) },
          },
        });
      }}
    />
  );
}
