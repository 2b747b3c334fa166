import { useLoaded } from "@/kit/useLoaded";
import { AreaFrontPage } from "@/shared/area/AreaFrontPage";
import { Walkthrough } from "@/widgets/walkthrough/guides";
import { useWalkthrough } from "@/widgets/walkthrough/useWalkthrough";
import * as examBook from "../books/state";
import { ExamDailyMultipleChoice } from "../daily/ExamDailyMultipleChoice";

/** The front page of the exam area. */
export function NewArrivalScreen() {
  const home = useLoaded(examBook.home, {});
  const { exam, product } = home.data?.daily ?? {};

  useWalkthrough(Walkthrough.examHome);

  return (
    <AreaFrontPage area="exam" home={home} learnRecords={examBook.learnRecords}>
      {exam && <ExamDailyMultipleChoice key={exam.code} exam={exam} product={product} />}
    </AreaFrontPage>
  );
}
