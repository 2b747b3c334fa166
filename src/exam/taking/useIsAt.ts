import { useStore } from "react-redux";
import type { RootState } from "@/kit/store";

/**
 * Tells whether the exam is still at a page. It may turn pages by itself while a dialog is open or
 * a finger is down: what the learner then chooses was meant for the page before.
 */
export function useIsAt() {
  const store = useStore<RootState>();
  return (examIndex: number) => store.getState().examArea.examIndex === examIndex;
}
