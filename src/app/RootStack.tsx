import type { ComponentType } from "react";
import type { RootRoutes } from "@/kit/routes";
import { ChapterOverviewScreen } from "@/conversation/books/ChapterOverviewScreen";
import { ConversationBookDetailScreen } from "@/conversation/books/ConversationBookDetailScreen";
import { SectionOverviewScreen } from "@/conversation/books/SectionOverviewScreen";
import { ConversationListScreen } from "@/conversation/dialogues/ConversationListScreen";
import { WordExamScreen as SentenceExamScreen } from "@/conversation/exam/WordExamScreen";
import { SentencePracticeScreen } from "@/conversation/practice/SentencePracticeScreen";
import { PronunciationScreen } from "@/conversation/pronunciation/PronunciationScreen";
import { ConversationPracticeScreen } from "@/conversation/rolePlay/ConversationPracticeScreen";
import { SentenceListScreen } from "@/conversation/sentences/SentenceListScreen";
import { ExamBookDetailScreen } from "@/exam/book/ExamBookDetailScreen";
import { ExamDownloadScreen } from "@/exam/book/ExamDownloadScreen";
import { DailyAnswerDetailScreen } from "@/exam/daily/DailyAnswerDetailScreen";
import { ExamExplanationScreen } from "@/exam/explanation/ExamExplanationScreen";
import { QuestionListScreen } from "@/exam/questionList/QuestionListScreen";
import { ExamResultModal } from "@/exam/results/analysis/ExamResultModal";
import { ExamResult } from "@/exam/results/ExamResult";
import { ExamReviewScreen } from "@/exam/review/ExamReviewScreen";
import { ExamPause } from "@/exam/taking/ExamPause";
import { ExamScreen } from "@/exam/taking/ExamScreen";
import { SearchScreen } from "@/inbox/search/SearchScreen";
import { ShopScreen } from "@/kiv/book/ShopScreen";
import { MemberLogin } from "@/member/login/MemberLogin";
import { ForgotPassScreen } from "@/member/password/ForgotPassScreen";
import { ResetPasswordScreen } from "@/member/password/ResetPasswordScreen";
import { MemberInfoPick } from "@/member/register/MemberInfoPick";
import { MemberRegister } from "@/member/register/MemberRegister";
import { ImageViewScreen } from "@/widgets/pictures/ImageViewScreen";
import { createScreenStack, screenOptions } from "@/platform/screenStack";
import type { ScreenMotion } from "@/platform/screenStack/types";
import { AudioPlayerScreen } from "@/player/audio/screen/AudioPlayerScreen";
import { AlbumDownloadScreen } from "@/player/download/AlbumDownloadScreen";
import { QRScannerScreen } from "@/player/scanner/QRScannerScreen";
import { VideoFullScreen } from "@/player/video/VideoFullScreen";
import { VideoScreen } from "@/player/video/VideoScreen";
import { BookDetailScreen } from "@/word/book/BookDetailScreen";
import { WordCardScreen } from "@/word/card/WordCardScreen";
import { WordsDetailScreen } from "@/word/detail/WordsDetailScreen";
import { WordDownloadScreen } from "@/word/download/WordDownloadScreen";
import { WordExamScreen } from "@/word/exam/WordExamScreen";
import { WordsListScreen } from "@/word/list/WordsListScreen";
import { StudyMethodScreen } from "@/word/studyMethod/StudyMethodScreen";
import {
  BottomTab,
  BottomTabConversation,
  BottomTabExam,
  BottomTabKIV,
  BottomTabWord,
} from "./areas/TabArea";
import { gallery, startsWithGallery } from "./gallery";
import { LandingScreen } from "./start/LandingScreen";

const Stack = createScreenStack();

const slide: ScreenMotion = { animation: "slide_from_right" };
const slideNoGesture: ScreenMotion = { ...slide, gestureEnabled: false };
const black: ScreenMotion = { contentStyle: { backgroundColor: "#000" } };
const instant: ScreenMotion = { animation: "none" };
const instantNoGesture: ScreenMotion = {
  ...instant,
  gestureEnabled: false,
};
const fromBottom: ScreenMotion = {
  animation: "slide_from_bottom",
  gestureEnabled: false,
};
/** The screen below stays visible, darkened. */
const dimmed: ScreenMotion = {
  presentation: "transparentModal",
  animation: "fade_from_bottom",
  gestureEnabled: false,
  contentStyle: { backgroundColor: "rgba(0, 0, 0, 0.6)" },
};

type Screen = [options: ScreenMotion, component: ComponentType];

/** How each route enters and leaves. */
const routes: Record<keyof RootRoutes, Screen> = {
  WordExam: [slideNoGesture, WordExamScreen],
  WordsListScreen: [slide, WordsListScreen],
  WordsDetail: [instant, WordsDetailScreen],
  WordsDetailJP: [instant, WordsDetailScreen],
  WordsDetailSP: [instant, WordsDetailScreen],
  WordsDetailFR: [instant, WordsDetailScreen],
  WordsDetailGE: [instant, WordsDetailScreen],
  WordsDetailTH: [instant, WordsDetailScreen],
  WordsDetailVI: [instant, WordsDetailScreen],
  WordsDetailCH: [instant, WordsDetailScreen],
  WordsDetailRU: [instant, WordsDetailScreen],
  WordsDetailKR: [instant, WordsDetailScreen],
  WordCard: [slide, WordCardScreen],
  Landing: [slide, LandingScreen],
  MemberLogin: [slide, MemberLogin],
  MemberRegister: [slide, MemberRegister],
  MemberInfoPick: [slide, MemberInfoPick],
  ForgotPass: [slide, ForgotPassScreen],
  ResetPassword: [slide, ResetPasswordScreen],
  QR: [slide, QRScannerScreen],
  Search: [slide, SearchScreen],
  ShopGuide: [slide, ShopScreen],
  Download: [slideNoGesture, AlbumDownloadScreen],
  AudioPlayer: [slideNoGesture, AudioPlayerScreen],
  VideoScreen: [slideNoGesture, VideoScreen],
  VideoFull: [black, VideoFullScreen],
  BottomTab: [slide, BottomTab],
  BottomTabKIV: [slide, BottomTabKIV],
  BottomTabWord: [slide, BottomTabWord],
  BottomTabExam: [slide, BottomTabExam],
  BottomTabConversation: [slide, BottomTabConversation],
  BookDetail: [slide, BookDetailScreen],
  StudyMethodScreen: [slide, StudyMethodScreen],
  ImageViewScreen: [slide, ImageViewScreen],
  WordDownloadScreen: [slideNoGesture, WordDownloadScreen],
  ExamBookDetailScreen: [slideNoGesture, ExamBookDetailScreen],
  ExamDownloadScreen: [slideNoGesture, ExamDownloadScreen],
  ExamScreen: [slideNoGesture, ExamScreen],
  ExamReviewScreen: [slideNoGesture, ExamReviewScreen],
  ExamResultScreen: [slideNoGesture, ExamResult],
  ExamExplanationScreen: [slideNoGesture, ExamExplanationScreen],
  QuestionListScreen: [slideNoGesture, QuestionListScreen],
  ExamPause: [fromBottom, ExamPause],
  DailyAnswerDetailScreen: [dimmed, DailyAnswerDetailScreen],
  ExamResultModal: [dimmed, ExamResultModal],
  ConversationBookDetailScreen: [slideNoGesture, ConversationBookDetailScreen],
  Pronunciation: [slideNoGesture, PronunciationScreen],
  SentenceList: [slideNoGesture, SentenceListScreen],
  SentencePractice: [slideNoGesture, SentencePracticeScreen],
  ConversationList: [slideNoGesture, ConversationListScreen],
  ConversationPractice: [slideNoGesture, ConversationPracticeScreen],
  SentenceExam: [slideNoGesture, SentenceExamScreen],
  ChapterOverview: [slideNoGesture, ChapterOverviewScreen],
  SectionOverview: [instantNoGesture, SectionOverviewScreen],
};

export function RootStack() {
  return (
    <Stack.Navigator initialRouteName={startsWithGallery ? "gallery" : "Landing"}>
      {Object.entries(routes).map(([name, [options, component]]) => (
        <Stack.Screen
          key={name}
          name={name}
          component={component}
          options={screenOptions(options)}
        />
      ))}
      {gallery && (
        <Stack.Screen
          name="gallery"
          component={gallery.GalleryScreen}
          options={screenOptions({})}
        />
      )}
    </Stack.Navigator>
  );
}
