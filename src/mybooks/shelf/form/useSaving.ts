import { useRef } from "react";
import { usePage } from "@/kit/page";
import type { Done } from "../saving";

/** Saves a form, and closes it once it is stored. While a save runs, further presses do nothing. */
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
