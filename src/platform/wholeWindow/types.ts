import type { ReactNode } from "react";

export type WholeWindowProps = {
  /** Off: the content fills its place in the page. */
  isOn: boolean;
  /** Asked for by the back button and the Escape key. */
  onClose: () => void;
  children: ReactNode;
};
