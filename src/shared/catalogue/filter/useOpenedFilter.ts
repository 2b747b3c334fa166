import { useRoute } from "@react-navigation/native";
import { useState } from "react";
import type { FilterSelection } from "@/kit/routes";

const everything: FilterSelection = {};

/** The filter that a page was opened with, until the learner chooses. Each opening starts anew. */
export function useOpenedFilter() {
  // Each opening brings a new `params` object, even for the same filter.
  const opening = useRoute().params as { filter?: FilterSelection } | undefined;
  const asked = opening?.filter ?? everything;
  const [chosen, setChosen] = useState({ opening, selection: asked });
  const selection = chosen.opening === opening ? chosen.selection : asked;
  if (chosen.opening !== opening) setChosen({ opening, selection });

  return [
    selection,
    (next: FilterSelection) => setChosen({ opening, selection: next }),
  ] as const;
}
