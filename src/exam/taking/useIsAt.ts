import { useStore } from "react-redux";
import type { RootState } from "@/kit/store";

/**
 * Tells whether the exam is still at a page. It may have moved on by itself under a dialog or a
 * finger, which then mean nothing any more.
 */
export function useIsAt() {
  const store = useStore<RootState>();
  return (examIndex: number) => store.getState().examArea.examIndex === examIndex;
}
