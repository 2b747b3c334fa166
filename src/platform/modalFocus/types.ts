import type { ReactNode } from "react";

export type LayersProps = {
  page: ReactNode;
  /** What may lie over the page for a while. */
  children: ReactNode;
};
