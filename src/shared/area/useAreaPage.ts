import { useRoute } from "@react-navigation/native";
import { useState } from "react";

/**
 * The page on view in an area's home. The menu chooses it, until the home is opened with a page: the
 * same one may be asked for again and again.
 */
export function useAreaPage<Page extends string>(asked: Page | undefined, first: Page) {
  // Each opening brings an object of its own.
  const { params: opening } = useRoute();
  const [chosen, setChosen] = useState({ opening, page: asked ?? first });
  const page = chosen.opening === opening ? chosen.page : (asked ?? chosen.page);
  if (chosen.opening !== opening) setChosen({ opening, page });

  return [page, (next: Page) => setChosen({ opening, page: next })] as const;
}
