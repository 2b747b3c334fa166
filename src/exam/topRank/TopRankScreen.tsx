import { goTo } from "@/kit/navigation";
import { useAppSelector } from "@/kit/store";
import { AreaRanking } from "@/shared/area/AreaRanking";
import { actions as examBook } from "../books/state";

/** All exam books, those downloaded most first. */
export function TopRankScreen() {
  const { topRanked, isFetchingTopRanked } = useAppSelector((state) => state.examBook);

  return (
    <AreaRanking
      area="exam"
      load={examBook.fetchTopRanked}
      forget={examBook.resetTopRanked}
      products={topRanked.products}
      isLoading={isFetchingTopRanked}
      onPressOverride={(bookData) => goTo("ExamBookDetailScreen", { bookData })}
    />
  );
}
