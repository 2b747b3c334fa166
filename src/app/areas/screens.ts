import type { ComponentType } from "react";
import type { RouteName } from "@/kit/routes";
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
import { NotificationAd1Screen } from "@/inbox/notices/NotificationAd1Screen";
import { NotificationAd2Screen } from "@/inbox/notices/NotificationAd2Screen";
import { NotificationScreen } from "@/inbox/notices/NotificationScreen";
import { DoubtsScreen } from "@/member/help/DoubtsScreen";
import { HelperScreen } from "@/member/help/HelperScreen";
import { ContactCustomerService } from "@/member/tickets/ContactCustomerService";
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
import { PlainPage } from "../PlainPage";

/** The screens inside the areas; those still to come show a plain page. */
const screens: { [Name in RouteName]?: ComponentType } = {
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

export function screenOf(name: string): ComponentType {
  return screens[name as RouteName] ?? PlainPage;
}

/** A list has already covered the first when it opens; the second turns over within its chapters. */
const instant = ["MyWordsBookWordDetailScreen", "SectionOverview", "MySentenceDetail"];

export const motionOf = (name: string): ScreenMotion =>
  instant.includes(name) ? { animation: "none" } : {};
