import { goTo } from "@/kit/navigation";
import { useAppSelector } from "@/kit/store";
import { AreaRanking } from "@/shared/area/AreaRanking";
import { actions, topRanked } from "../books/state";

/** All conversation books, those downloaded most first. */
export const TopRankScreen = () => (
  <AreaRanking
    area="conversation"
    ranking={topRanked}
    forget={actions.resetTopRanked}
    language={useAppSelector((state) => state.conversationBook.selectLanguageFilter)}
    onPressOverride={(bookData) => goTo("ConversationBookDetailScreen", { bookData })}
  />
);
