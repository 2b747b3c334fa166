import { useAppDispatch, useAppSelector } from "@/kit/store";
import type { ItemsFavoriteRow } from "./ItemsFavorite";
import { actions as favorite } from "./state";

type Section = Pick<
  ItemsFavoriteRow,
  "area" | "type" | "chapter_code" | "contents_code"
> & {
  /** The book code. */
  code: string;
};

/** The hearts of a section's sentences. A book knows its sentences by their text alone. */
export function useItemsFavorite({
  area,
  type,
  code,
  chapter_code,
  contents_code,
}: Section) {
  const dispatch = useAppDispatch();
  const marked = useAppSelector((state) => state.favorite.itemsFavorites[code + area]);
  const isBookMarked = useAppSelector((state) =>
    Boolean(state.favorite.favorites[code + area]),
  );

  const isItemsFavorite = (content: string) =>
    marked?.some((item) => item.content === content) ?? false;

  /** Marks the book too, which stays marked when its last sentence is not any more. */
  const toggleItemsFavorite = (content: string, translate: string) => {
    if (!isBookMarked) dispatch(favorite.updateFavorite(code, area, true, false));
    dispatch(
      favorite.updateItemsFavorite(
        area,
        type,
        code,
        chapter_code,
        contents_code,
        !isItemsFavorite(content),
        content,
        translate,
      ),
    );
  };

  return { isItemsFavorite, toggleItemsFavorite };
}
