import { useAppDispatch, useAppSelector } from "@/kit/store";
import type { FavoriteType } from "./Favorite";
import { actions as favorite } from "./state";

export type FavoriteMark = {
  /** The book code. */
  code: string;
  type?: FavoriteType;
  /** "shopScreen" marks the book as a whole, for whatever it has: sound, video or both. */
  component?: string;
};

/** Whether a book is marked, and how to change that. The heart changes once the mark is stored. */
export function useFavorite({ code, type = "voice", component }: FavoriteMark) {
  const dispatch = useAppDispatch();
  const isWhole = component === "shopScreen";
  const types: FavoriteType[] = isWhole ? ["voice", "video"] : [type];
  const isFavorite = useAppSelector(({ favorite: { favorites } }) =>
    types.some((each) => favorites[code + each] >= 1),
  );
  const toggleFavorite = () =>
    dispatch(favorite.updateFavorite(code, type, !isFavorite, isWhole));

  return { isFavorite, toggleFavorite };
}
