import type { ComponentType } from "react";
import type { AreaRoutes } from "@/kit/routes";
import type { ScreenMotion } from "@/platform/screenStack/types";
import { ExamHomePageScreen } from "@/exam/home/ExamHomePageScreen";
import { ExamThemeScreen } from "@/exam/theme/ExamThemeScreen";
import { ThemedActivityScreen } from "@/home/activity/ThemedActivityScreen";
import { CloudScreen } from "@/home/cloud/CloudScreen";
import { ProductOverviewScreen } from "@/home/overview/ProductOverviewScreen";
import { HomePageScreen } from "@/home/page/HomePageScreen";
import { MemberScreen } from "@/member/profile/MemberScreen";
import { MyWordsBookScreen } from "@/mybooks/wordBooks/MyWordsBookScreen";
import { NewMyWordsBookScreen } from "@/mybooks/wordBooks/NewMyWordsBookScreen";
import { MyWordsBookWordDetailScreen } from "@/mybooks/words/MyWordsBookWordDetailScreen";
import { MyWordsBookWordEditScreen } from "@/mybooks/words/MyWordsBookWordEditScreen";
import { MyWordsBookWordsScreen } from "@/mybooks/words/MyWordsBookWordsScreen";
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
  MyWordsBook: MyWordsBookScreen,
  NewMyWordsBookScreen,
  MyWordsBookWordsScreen,
  MyWordsBookWordEditScreen,
  MyWordsBookWordDetailScreen,
  ExamHomePageScreen,
  ExamThemeScreen,
  Member: MemberScreen,
};

export function screenOf(name: string): ComponentType {
  return screens[name as keyof AreaRoutes] ?? PlainPage;
}

/** The list has already covered the screen when this one opens. */
export const motionOf = (name: string): ScreenMotion =>
  name === "MyWordsBookWordDetailScreen" ? { animation: "none" } : {};
