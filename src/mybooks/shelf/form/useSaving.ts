import { StackActions, useNavigation, useRoute } from "@react-navigation/native";
import { useRef } from "react";
import type { Done } from "../saving";

/** Saves a form once at a time. What is stored closes the form, and never another page. */
export function useSaving() {
  const navigation = useNavigation();
  const form = useRoute().key;
  const isBusy = useRef(false);

  return (save: (done: Done) => unknown) => {
    if (isBusy.current) return;
    isBusy.current = true;
    void save((isStored) => {
      isBusy.current = isStored;
      const { key, routes } = navigation.getState() ?? {};
      if (isStored && routes?.some((route) => route.key === form))
        navigation.dispatch({ ...StackActions.pop(), source: form, target: key });
    });
  };
}
