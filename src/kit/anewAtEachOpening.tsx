import { useRoute } from "@react-navigation/native";
import { useState } from "react";
import type { ComponentType } from "react";

/** A screen that begins anew whenever it is asked for, also where it is open already. */
export function anewAtEachOpening(Screen: ComponentType): ComponentType {
  return function Opened() {
    // Each opening brings an object of its own.
    const { params } = useRoute();
    const [opening, setOpening] = useState({ params, count: 1 });
    if (opening.params !== params) setOpening({ params, count: opening.count + 1 });

    return <Screen key={opening.count} />;
  };
}
