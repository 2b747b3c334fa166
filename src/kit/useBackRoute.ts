import { useIsFocused } from "@react-navigation/native";
import { useEffect } from "react";
import { actions as route } from "./slices/route";
import type { RouteState } from "./slices/route";
import { useAppDispatch } from "./store";

/** The book-audio player leads back to the page that was last in front. */
export function useBackRoute(name: RouteState["backRoute"]) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();

  useEffect(() => {
    if (isFocused) dispatch(route.setRoute(name));
  }, [isFocused, name, dispatch]);
}
