import { useTranslate } from "@/i18n/LocalizationProvider";
import { goTo } from "@/kit/navigation";
import { useAppDispatch } from "@/kit/store";
import { ShelfPage } from "../shelf/ShelfPage";
import { actions, source } from "./state";

export function MyWordsBookScreen() {
  const { translations } = useTranslate();
  const dispatch = useAppDispatch();

  return (
    <ShelfPage
      title={translations["MyWord.BookScreen.Title"]}
      heading={translations["MyWord.BookScreen.CreateMyCard"]}
      newTitle={translations["MyWord.BookScreen.CreateMyWordBook"]}
      shelf={source}
      onOpen={(book) => goTo("MyWordsBookWordsScreen", { book })}
      onNew={() => goTo("NewMyWordsBookScreen")}
      onDelete={({ id }) => dispatch(actions.deleteMyWordBook(id))}
    />
  );
}
