import { useAppSelector } from "@/kit/store";
import { AreaFrontPage } from "@/shared/area/AreaFrontPage";
import { Colors } from "@/widgets/theme";
import { Walkthrough } from "@/widgets/walkthrough/guides";
import { useWalkthrough } from "@/widgets/walkthrough/useWalkthrough";
import { PronunciationSection } from "../pronunciation/PronunciationSection";
import { DailyClass } from "./DailyClass";

/** The front page of the conversation area. */
export function NewArrivalScreen() {
  const { conversationHome, isFetchingConversationHome, learnRecords } = useAppSelector(
    (state) => state.conversationBook,
  );

  useWalkthrough(Walkthrough.conversationScreen);

  return (
    <AreaFrontPage
      area="conversation"
      themeColor={Colors.ConversationTheme}
      home={conversationHome}
      isLoading={isFetchingConversationHome}
      learnRecords={learnRecords.slice(0, 3)}
      belowArrivals={<PronunciationSection />}
    >
      <DailyClass data={conversationHome.daily?.conversation} />
    </AreaFrontPage>
  );
}
