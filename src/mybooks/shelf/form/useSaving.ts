import { useRef } from "react";
import { usePage } from "@/kit/page";
import type { Done } from "../saving";

/** Saves a form once at a time. What is stored closes the form. */
export function useSaving() {
  const { goBack } = usePage();
  const isBusy = useRef(false);

  return (save: (done: Done) => unknown) => {
    if (isBusy.current) return;
    isBusy.current = true;
    void save((isStored) => {
      isBusy.current = isStored;
      if (isStored) goBack();
    });
  };
}
