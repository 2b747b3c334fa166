import { goTo } from "@/kit/navigation";
import { AreaRanking } from "@/shared/area/AreaRanking";
import { actions, topRanked } from "../books/state";

/** All exam books, those downloaded most first. */
export const TopRankScreen = () => (
  <AreaRanking
    area="exam"
    ranking={topRanked}
    forget={actions.resetTopRanked}
    onPressOverride={(bookData) => goTo("ExamBookDetailScreen", { bookData })}
  />
);
