/*
 * Decides what a tab looks like from its route's name: the key of its label and two pictures. Tabs
 * found in the shared table get their own look, and other names fall back to the look of an area's
 * first tab. The bar spreads the result into its list of tabs and hands the two pictures to
 * different components.
 */
import type { ImageSourcePropType } from "react-native";
import home from "@/assets/screen/Tabbar/tabbar_icon_home.png";
import homeOutline from "@/assets/screen/Tabbar/tabbar_icon_home_outline.png";
import like from "@/assets/screen/Tabbar/tabbar_icon_like.png";
import likeOutline from "@/assets/screen/Tabbar/tabbar_icon_like_outline.png";
import mall from "@/assets/screen/Tabbar/tabbar_icon_mall.png";
import mallOutline from "@/assets/screen/Tabbar/tabbar_icon_mall_outline.png";
import menu from "@/assets/screen/Tabbar/tabbar_icon_menu.png";
import menuOutline from "@/assets/screen/Tabbar/tabbar_icon_menu_outline.png";
import notice from "@/assets/screen/Tabbar/tabbar_icon_notice.png";
import noticeOutline from "@/assets/screen/Tabbar/tabbar_icon_notice_outline.png";
import user from "@/assets/screen/Tabbar/tabbar_icon_user.png";
import userOutline from "@/assets/screen/Tabbar/tabbar_icon_user_outline.png";
import type { TextKey } from "@/i18n/texts/types";

type TabLook = {
  /**
   * This is a key into the translations and not the text itself, so the label follows the chosen
   * language.
   */
  labelKey: TextKey;
  /**
   * BarButton shows this one in the bar, where it fades out while the tab is focused.
   */
  picture: ImageSourcePropType;
  /**
   * TabBarButton shows this one on the coloured circle that rises into the notch.
   */
  focusedPicture: ImageSourcePropType;
};

/** Every area's first tab looks like a home. */
const firstTab: TabLook = {
  labelKey: "Components.Home.EnterBtn",
  picture: home,
  focusedPicture: homeOutline,
};

/**
 * The keys must match the route names exactly; a tab without an entry silently appears as a home.
 */
const sharedTabs: Record<string, TabLook> = {
  NotificationStack: {
    labelKey: "Components.Notification.EnterBtn",
    picture: notice,
    focusedPicture: noticeOutline,
  },
  FavoriteStack: {
    labelKey: "Components.Favorite.EnterBtn",
    picture: like,
    focusedPicture: likeOutline,
  },
  MallStack: {
    labelKey: "Components.Mall.EnterBtn",
    picture: mall,
    focusedPicture: mallOutline,
  },
  MemberStack: {
    labelKey: "Components.Member.EnterBtn",
    picture: user,
    focusedPicture: userOutline,
  },
  SliderStack: {
    labelKey: "Components.Class.EnterBtn",
    picture: menu,
    focusedPicture: menuOutline,
  },
};

/**
 * "MallStack" finds its entry, while "WordStack" has none and gets the home pictures.
 */
export const lookOf = (tab: string): TabLook => sharedTabs[tab] ?? firstTab;
