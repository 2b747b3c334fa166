import { useLoaded } from "@/kit/useLoaded";
import { ModalSelect2 } from "@/widgets/picker/Select2";
import { Colors } from "@/widgets/theme";
import { bookLanguages } from "../wordBooks/state";

type Props = {
  isOpen: boolean;
  setIsOpen: (isOpen: boolean) => void;
  title: string;
  /** The name of the language chosen last, if any. */
  chosen: string | null;
  /** Gets "" when the learner wants all languages. */
  onChoose: (language: string) => void;
};

/** Chooses the study language whose books an area's ranking shows. */
export function LanguagePicker({ isOpen, setIsOpen, title, chosen, onChoose }: Props) {
  const languages = useLoaded(bookLanguages, {}).data ?? [];

  return (
    <ModalSelect2
      selectModalShow={isOpen}
      setSelectModalShow={setIsOpen}
      isSelectSingle
      data={languages.map((name, id) => ({ id, name, checked: name === chosen }))}
      title={title}
      colorTheme={Colors.modalPicker}
      onSelect={(_ids, [language]) => onChoose(language?.name ?? "")}
    />
  );
}
