import type { View } from "react-native";

/** Otherwise the keyboard would lead into the view, and the browser scroll to it. */
export const outOfSight = (isOut: boolean) => (view: View | null) => {
  if (view) (view as unknown as HTMLElement).inert = isOut;
};
