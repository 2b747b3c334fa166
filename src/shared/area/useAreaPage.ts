import { useRoute } from "@react-navigation/native";
import { useState } from "react";

/**
 * The page on view in an area's home. The learner chooses it in the menu, until the home is opened
 * again with a page to show. That may be the same page as last time.
 */
export function useAreaPage<Page extends string>(asked: Page | undefined, first: Page) {
  // Each opening brings a new `params` object, even for the same page.
  const { params: opening } = useRoute();
  const [chosen, setChosen] = useState({ opening, page: asked ?? first });
  const page = chosen.opening === opening ? chosen.page : (asked ?? chosen.page);
  if (chosen.opening !== opening) setChosen({ opening, page });

  return [page, (next: Page) => setChosen({ opening, page: next })] as const;
}
