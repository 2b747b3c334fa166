import { useAppSelector } from "@/kit/store";
import { AreaFrontPage } from "@/shared/area/AreaFrontPage";
import { Walkthrough } from "@/widgets/walkthrough/guides";
import { useWalkthrough } from "@/widgets/walkthrough/useWalkthrough";
import { ExamDailyMultipleChoice } from "../daily/ExamDailyMultipleChoice";

/** The front page of the exam area. */
export function NewArrivalScreen({ onRetry }: { onRetry: () => void }) {
  const { home, isFetchingHome, learnRecords } = useAppSelector(
    (state) => state.examBook,
  );

  useWalkthrough(Walkthrough.examHome);

  return (
    <AreaFrontPage
      area="exam"
      home={home}
      isLoading={isFetchingHome}
      onRetry={onRetry}
      learnRecords={learnRecords}
    >
      {home.daily?.exam && (
        <ExamDailyMultipleChoice
          key={home.daily.exam.code}
          exam={home.daily.exam}
          product={home.daily.product}
        />
      )}
    </AreaFrontPage>
  );
}
