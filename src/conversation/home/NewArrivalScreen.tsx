import { useLoaded } from "@/kit/useLoaded";
import { AreaFrontPage } from "@/shared/area/AreaFrontPage";
import { Colors } from "@/widgets/theme";
import { Walkthrough } from "@/widgets/walkthrough/guides";
import { useWalkthrough } from "@/widgets/walkthrough/useWalkthrough";
import * as conversationBook from "../books/state";
import { PronunciationSection } from "../pronunciation/PronunciationSection";
import { DailyClass } from "./DailyClass";

/** The front page of the conversation area. */
export function NewArrivalScreen() {
  const home = useLoaded(conversationBook.home, {});

  useWalkthrough(Walkthrough.conversationScreen);

  return (
    <AreaFrontPage
      area="conversation"
      themeColor={Colors.ConversationTheme}
      home={home}
      learnRecords={conversationBook.learnRecords}
      recordCount={3}
      belowArrivals={<PronunciationSection />}
    >
      <DailyClass data={home.data?.daily?.conversation} />
    </AreaFrontPage>
  );
}
