import { useAppDispatch, useAppSelector } from "@/kit/store";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { ModalSelect2 } from "@/widgets/picker/Select2";
import { Colors } from "@/widgets/theme";
import { actions as wordBook } from "@/shared/wordBooks/state";

type Props = {
  isOpen: boolean;
  setIsOpen: (isOpen: boolean) => void;
  onChoose: () => void;
};

/** Chooses the study language whose books the top-ranking page shows. */
export function LanguagePicker({ isOpen, setIsOpen, onChoose }: Props) {
  const dispatch = useAppDispatch();
  const { translations } = useTranslate();
  const { allBookLanguage, selectLanguageFilter } = useAppSelector(
    (state) => state.wordBook,
  );

  return (
    <ModalSelect2
      selectModalShow={isOpen}
      setSelectModalShow={setIsOpen}
      isSelectSingle
      data={allBookLanguage.map((name, id) => ({
        id,
        name,
        checked: name === selectLanguageFilter,
      }))}
      title="選擇語系"
      colorTheme={Colors.modalPicker}
      cancelButtonText={translations["Alert.Title.Cancel"]}
      selectButtonText={translations["Alert.Title.Check"]}
      onSelect={(_ids, [chosen]) => {
        dispatch(wordBook.updateState({ selectLanguageFilter: chosen?.name ?? "" }));
        if (chosen) onChoose();
      }}
    />
  );
}
