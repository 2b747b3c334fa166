import type { ComponentType } from "react";
import type { AreaName, areaStacks } from "@/kit/routes";
import type { ScreenMotion } from "@/platform/screenStack/types";
import { ChapterOverviewScreen } from "@/conversation/books/ChapterOverviewScreen";
import { SectionOverviewScreen } from "@/conversation/books/SectionOverviewScreen";
import { ConversationHomePageScreen } from "@/conversation/home/ConversationHomePageScreen";
import { ExamHomePageScreen } from "@/exam/home/ExamHomePageScreen";
import { ExamThemeScreen } from "@/exam/theme/ExamThemeScreen";
import { ThemedActivityScreen } from "@/home/activity/ThemedActivityScreen";
import { CloudScreen } from "@/home/cloud/CloudScreen";
import { MyCloudScreen } from "@/home/cloud/MyCloudScreen";
import { ProductOverviewScreen } from "@/home/overview/ProductOverviewScreen";
import { HomePageScreen } from "@/home/page/HomePageScreen";
import { MyFavoriteScreen } from "@/inbox/favorites/MyFavoriteScreen";
import { NotificationAd1Screen } from "@/inbox/notices/NotificationAd1Screen";
import { NotificationAd2Screen } from "@/inbox/notices/NotificationAd2Screen";
import { NotificationScreen } from "@/inbox/notices/NotificationScreen";
import { DoubtsScreen } from "@/member/help/DoubtsScreen";
import { HelperScreen } from "@/member/help/HelperScreen";
import { ContactCustomerService } from "@/member/tickets/ContactCustomerService";
import { LearnScreen } from "@/member/records/LearnScreen";
import { MemberScreen } from "@/member/profile/MemberScreen";
import { PasswordScreen } from "@/member/password/PasswordScreen";
import { UpdateInfoScreen } from "@/member/profile/UpdateInfoScreen";
import { KIV } from "@/kiv/KIV";
import { MySentenceCardScreen } from "@/mybooks/sentenceCards/MySentenceCardScreen";
import { NewMySentenceCardScreen } from "@/mybooks/sentenceCards/NewMySentenceCardScreen";
import { MySentenceEditScreen } from "@/mybooks/sentences/MySentenceEditScreen";
import { MySentenceScreen } from "@/mybooks/sentences/MySentenceScreen";
import { MyWordsBookScreen } from "@/mybooks/wordBooks/MyWordsBookScreen";
import { NewMyWordsBookScreen } from "@/mybooks/wordBooks/NewMyWordsBookScreen";
import { MyWordsBookWordDetailScreen } from "@/mybooks/words/MyWordsBookWordDetailScreen";
import { MyWordsBookWordEditScreen } from "@/mybooks/words/MyWordsBookWordEditScreen";
import { MyWordsBookWordsScreen } from "@/mybooks/words/MyWordsBookWordsScreen";
import { WordHomePageScreen } from "@/word/home/WordHomePageScreen";
import { UnlockScreen } from "@/word/levels/UnlockScreen";

type Stacks = typeof areaStacks;
type NameIn<Tabs> = Tabs[keyof Tabs] extends readonly (infer Name)[] ? Name : never;
type ScreenName = { [Area in AreaName]: NameIn<Stacks[Area]> }[AreaName];

/** The screens inside the areas. */
const screens: Record<ScreenName, ComponentType> = {
  HomePage: HomePageScreen,
  MyCloudScreen,
  CloudScreen,
  ThemedActivityScreen,
  ProductOverviewScreen,
  KIV,
  Word: WordHomePageScreen,
  Unlock: UnlockScreen,
  MyWordsBook: MyWordsBookScreen,
  NewMyWordsBookScreen,
  MyWordsBookWordsScreen,
  MyWordsBookWordEditScreen,
  MyWordsBookWordDetailScreen,
  ExamHomePageScreen,
  ExamThemeScreen,
  MySentenceCard: MySentenceCardScreen,
  MySentenceDetail: MySentenceCardScreen,
  NewMySentenceCard: NewMySentenceCardScreen,
  MySentence: MySentenceScreen,
  MySentenceEdit: MySentenceEditScreen,
  Favorite: MyFavoriteScreen,
  LearnRecord: LearnScreen,
  Notification: NotificationScreen,
  NotificationAd1: NotificationAd1Screen,
  NotificationAd2: NotificationAd2Screen,
  Member: MemberScreen,
  UpdateInfo: UpdateInfoScreen,
  UpdatePassword: PasswordScreen,
  ConversationHomePageScreen,
  ChapterOverview: ChapterOverviewScreen,
  SectionOverview: SectionOverviewScreen,
  Doubts: DoubtsScreen,
  Helper: HelperScreen,
  ContactCustomerService,
};

export const screenOf = (name: string): ComponentType => screens[name as ScreenName];

/** A list has already covered the first when it opens; the second turns over within its chapters. */
const instant = ["MyWordsBookWordDetailScreen", "SectionOverview", "MySentenceDetail"];

export const motionOf = (name: string): ScreenMotion =>
  instant.includes(name) ? { animation: "none" } : {};
