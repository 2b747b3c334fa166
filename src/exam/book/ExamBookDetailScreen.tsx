import { useParams } from "@/kit/useParams";
import { BookPage } from "@/shared/description/BookPage";

/** The page of one exam book. */
export const ExamBookDetailScreen = () => (
  <BookPage book={useParams<"ExamBookDetailScreen">().bookData} />
);
