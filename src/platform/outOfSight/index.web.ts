import type { View } from "react-native";

/** The keyboard would lead into it, and the browser scroll there. */
export const outOfSight = (isOut: boolean) => (view: View | null) => {
  if (view) (view as unknown as HTMLElement).inert = isOut;
};
