import type { ComponentType } from "react";
import type { AreaRoutes } from "@/kit/routes";
import { ExamHomePageScreen } from "@/exam/home/ExamHomePageScreen";
import { ExamThemeScreen } from "@/exam/theme/ExamThemeScreen";
import { ThemedActivityScreen } from "@/home/activity/ThemedActivityScreen";
import { CloudScreen } from "@/home/cloud/CloudScreen";
import { ProductOverviewScreen } from "@/home/overview/ProductOverviewScreen";
import { HomePageScreen } from "@/home/page/HomePageScreen";
import { WordHomePageScreen } from "@/word/home/WordHomePageScreen";
import { UnlockScreen } from "@/word/levels/UnlockScreen";
import { PlainPage } from "../PlainPage";

/** The screens inside the areas; those still to come show a plain page. */
const screens: { [Name in keyof AreaRoutes]?: ComponentType } = {
  HomePage: HomePageScreen,
  CloudScreen,
  ThemedActivityScreen,
  ProductOverviewScreen,
  Word: WordHomePageScreen,
  Unlock: UnlockScreen,
  ExamHomePageScreen,
  ExamThemeScreen,
};

export function screenOf(name: string): ComponentType {
  return screens[name as keyof AreaRoutes] ?? PlainPage;
}
