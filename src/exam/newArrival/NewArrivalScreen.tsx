import { useAppSelector } from "@/kit/store";
import type { LearningRecordRow } from "@/data/LearningRecord";
import { AreaFrontPage } from "@/shared/area/AreaFrontPage";
import { Walkthrough } from "@/widgets/walkthrough/guides";
import { useWalkthrough } from "@/widgets/walkthrough/useWalkthrough";
import { ExamDailyMultipleChoice } from "../daily/ExamDailyMultipleChoice";

type Props = {
  /** Sets up another run of what was studied. */
  onRecordPress: (record: LearningRecordRow) => void;
};

/** The front page of the exam area. */
export function NewArrivalScreen({ onRecordPress }: Props) {
  const { home, isFetchingHome, learnRecords } = useAppSelector(
    (state) => state.examBook,
  );

  useWalkthrough(Walkthrough.examHome);

  return (
    <AreaFrontPage
      area="exam"
      home={home}
      isLoading={isFetchingHome}
      learnRecords={learnRecords}
      onRecordPress={onRecordPress}
    >
      {home.daily?.exam && (
        <ExamDailyMultipleChoice exam={home.daily.exam} product={home.daily.product} />
      )}
    </AreaFrontPage>
  );
}
