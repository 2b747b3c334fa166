/*
 * Ties the name of each screen inside the areas to the component that draws it, and tells which of
 * them open without a motion. The names are derived from the type of areaStacks, so the compiler
 * reports a listed name that has no entry in the record. Some entries are imported components; the
 * rest come from calls to the helpers of "../later", made once when this module loads. Both
 * exported functions take plain strings, so the checking of names ends at the record.
 */
import type { ComponentType } from "react";
import type { AreaName, areaStacks } from "@/kit/routes";
import type { ScreenMotion } from "@/platform/screenStack/types";
import { ThemedActivityScreen } from "@/home/activity/ThemedActivityScreen";
import { CloudScreen } from "@/home/cloud/CloudScreen";
import { MyCloudScreen } from "@/home/cloud/MyCloudScreen";
import { ProductOverviewScreen } from "@/home/overview/ProductOverviewScreen";
import { HomePageScreen } from "@/home/page/HomePageScreen";
import { conversation, exam, inbox, kiv, member, mybooks, word } from "../later";

type Stacks = typeof areaStacks;
/**
 * The names in an area's arrays become one union: { A: readonly ["X", "Y"]; B: readonly ["Z"] }
 * gives "X" | "Y" | "Z". The condition tests all the arrays together, so a single member that is
 * not an array would turn the whole result into never.
 */
type NameIn<Tabs> = Tabs[keyof Tabs] extends readonly (infer Name)[] ? Name : never;
/**
 * Each area is worked out by itself before the results are joined, because keyof on a union of
 * areas would keep just the tabs they have in common.
 */
type ScreenName = { [Area in AreaName]: NameIn<Stacks[Area]> }[AreaName];

/** The screens inside the areas. */
const screens: Record<ScreenName, ComponentType> = {
  HomePage: HomePageScreen,
  MyCloudScreen,
  CloudScreen,
  ThemedActivityScreen,
  ProductOverviewScreen,
  KIV: kiv("KIV"),
  Word: word("WordHomePageScreen"),
  Unlock: word("UnlockScreen"),
  MyWordsBook: mybooks("MyWordsBookScreen"),
  NewMyWordsBookScreen: mybooks("NewMyWordsBookScreen"),
  MyWordsBookWordsScreen: mybooks("MyWordsBookWordsScreen"),
  MyWordsBookWordEditScreen: mybooks("MyWordsBookWordEditScreen"),
  MyWordsBookWordDetailScreen: mybooks("MyWordsBookWordDetailScreen"),
  ExamHomePageScreen: exam("ExamHomePageScreen"),
  ExamThemeScreen: exam("ExamThemeScreen"),
  MySentenceCard: mybooks("MySentenceCardScreen"),
  MySentenceDetail: mybooks("MySentenceCardScreen"),
  NewMySentenceCard: mybooks("NewMySentenceCardScreen"),
  MySentence: mybooks("MySentenceScreen"),
  MySentenceEdit: mybooks("MySentenceEditScreen"),
  Favorite: inbox("MyFavoriteScreen"),
  LearnRecord: member("LearnScreen"),
  Notification: inbox("NotificationScreen"),
  NotificationAd1: inbox("NotificationAd1Screen"),
  NotificationAd2: inbox("NotificationAd2Screen"),
  Member: member("MemberScreen"),
  UpdateInfo: member("UpdateInfoScreen"),
  UpdatePassword: member("PasswordScreen"),
  ConversationHomePageScreen: conversation("ConversationHomePageScreen"),
  ChapterOverview: conversation("ChapterOverviewScreen"),
  SectionOverview: conversation("SectionOverviewScreen"),
  Doubts: member("DoubtsScreen"),
  Helper: member("HelperScreen"),
  ContactCustomerService: member("ContactCustomerService"),
};

/**
 * The cast silences the compiler, so callers must pass a name from the record; another string
 * gives undefined despite the return type.
 */
export const screenOf = (name: string): ComponentType => screens[name as ScreenName];

/**
 * These open without a motion. A growing disc has already covered the list when a word's page opens
 * from it, and the overview of a chapter turns to another chapter in place.
 */
const instant = ["MyWordsBookWordDetailScreen", "SectionOverview", "MySentenceDetail"];

/**
 * "SectionOverview" gives { animation: "none" }, while "CloudScreen" gives an empty object, which
 * leaves the motion to whoever reads it.
 */
export const motionOf = (name: string): ScreenMotion =>
  instant.includes(name) ? { animation: "none" } : {};
