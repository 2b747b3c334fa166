import type { BottomTabBarProps } from "@react-navigation/bottom-tabs";
import { CommonActions } from "@react-navigation/native";
import { useCallback } from "react";
import { goTo, startOverAt } from "@/kit/navigation";
import type { Nested, Routes } from "@/kit/routes";
import { webShopAddress } from "@/data/settings";
import { openAddress } from "@/platform/addresses";
import { isDownloadingAlbum } from "@/player/download/isDownloading";
import { useCheckLoginStatus } from "@/widgets/hooks/useCheckLoginStatus";

type Navigation = BottomTabBarProps["navigation"];

/** What a press on a tab does, given its route's key. */
export function useTabPress(navigation: Navigation, openMenu: () => void) {
  const { checkLoginStatus } = useCheckLoginStatus();

  return useCallback(
    (key: string) => {
      if (isDownloadingAlbum()) return;
      const { routes, index, key: area } = navigation.getState();
      const tab = routes.find((route) => route.key === key);
      if (!tab) return;
      const isFocused = tab === routes[index];
      const open = () =>
        navigation.dispatch({
          ...CommonActions.navigate(tab.name, tab.params),
          target: area,
        });

      if (tab.name === "MallStack") return void openAddress(webShopAddress);
      if (tab.name === "SliderStack") return openMenu();
      if (isFocused && leavesArea(tab.name, tab.params)) return startOverAt("BottomTab");
      if (isFocused && isBookArea(tab.name)) {
        return goTo("Word", { currentPage: "newArrival" });
      }

      const { defaultPrevented } = navigation.emit({
        type: "tabPress",
        target: key,
        canPreventDefault: true,
      });
      if (isFocused || defaultPrevented) return;
      if (tab.name === "MemberStack") void checkLoginStatus(open);
      else open();
    },
    [navigation, openMenu, checkLoginStatus],
  );
}

const isBookArea = (tab: string) => tab === "WordStack" || tab === "KIVStack";

/**
 * Whether another press on an area's own tab leads home. In the areas of words and book audio, the
 * first such press shows the new word books, and only the next one leads home.
 */
function leavesArea(tab: string, params: Nested | undefined): boolean {
  if (tab === "ExamStack" || tab === "ConversationStack") return true;
  const inner = params?.params as Routes["KIV"];
  return isBookArea(tab) && inner?.currentPage === "newArrival";
}
