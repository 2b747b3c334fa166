import { useIsFocused } from "@react-navigation/native";
import { useEffect } from "react";
import { actions as route } from "./slices/route";
import type { RouteState } from "./slices/route";
import { useAppDispatch } from "./store";

/** Notes the page in front: Back from the book-audio player leads to the one noted last. */
export function useBackRoute(name: RouteState["backRoute"]) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();

  useEffect(() => {
    if (isFocused) dispatch(route.setRoute(name));
  }, [isFocused, name, dispatch]);
}
