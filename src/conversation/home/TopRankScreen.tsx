import { goTo } from "@/kit/navigation";
import { useAppSelector } from "@/kit/store";
import { AreaRanking } from "@/shared/area/AreaRanking";
import { actions as conversationBook } from "../books/state";

/** All conversation books, those downloaded most first. */
export function TopRankScreen() {
  const { topRanked, isFetchingTopRanked, selectLanguageFilter } = useAppSelector(
    (state) => state.conversationBook,
  );

  return (
    <AreaRanking
      area="conversation"
      load={conversationBook.fetchTopRanked}
      forget={conversationBook.resetTopRanked}
      products={topRanked.products}
      isLoading={isFetchingTopRanked}
      language={selectLanguageFilter}
      onPressOverride={(bookData) => goTo("ConversationBookDetailScreen", { bookData })}
    />
  );
}
