import { useRoute } from "@react-navigation/native";
import { useState } from "react";
import type { ComponentType } from "react";

/** A screen that begins anew whenever it is asked for, also where it is open already. */
export function anewAtEachOpening(Screen: ComponentType): ComponentType {
  return function Opened() {
    // `goTo` brings a new object each time, even when its values are the same.
    const { params } = useRoute();
    const [opening, setOpening] = useState({ params, count: 1 });
    if (opening.params !== params) setOpening({ params, count: opening.count + 1 });

    return <Screen key={opening.count} />;
  };
}
