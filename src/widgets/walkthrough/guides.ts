import type { ImageSourcePropType } from "react-native";
import dialogue1 from "@/assets/screen/Walkthrough/conversation_dialogue_1.jpg";
import dialogue2 from "@/assets/screen/Walkthrough/conversation_dialogue_2.jpg";
import dialogue3 from "@/assets/screen/Walkthrough/conversation_dialogue_3.jpg";
import dialogue4 from "@/assets/screen/Walkthrough/conversation_dialogue_4.jpg";
import conversation1 from "@/assets/screen/Walkthrough/conversation_screen_1.jpg";
import conversation2 from "@/assets/screen/Walkthrough/conversation_screen_2.jpg";
import conversation3 from "@/assets/screen/Walkthrough/conversation_screen_3.jpg";
import conversation4 from "@/assets/screen/Walkthrough/conversation_screen_4.jpg";
import conversation5 from "@/assets/screen/Walkthrough/conversation_screen_5.jpg";
import conversation6 from "@/assets/screen/Walkthrough/conversation_screen_6.jpg";
import conversation7 from "@/assets/screen/Walkthrough/conversation_screen_7.jpg";
import conversation8 from "@/assets/screen/Walkthrough/conversation_screen_8.jpg";
import sentence1 from "@/assets/screen/Walkthrough/conversation_sentence_1.jpg";
import sentence2 from "@/assets/screen/Walkthrough/conversation_sentence_2.jpg";
import sentence3 from "@/assets/screen/Walkthrough/conversation_sentence_3.jpg";
import sentence4 from "@/assets/screen/Walkthrough/conversation_sentence_4.jpg";
import sentence5 from "@/assets/screen/Walkthrough/conversation_sentence_5.jpg";
import sentence6 from "@/assets/screen/Walkthrough/conversation_sentence_6.jpg";
import sentence7 from "@/assets/screen/Walkthrough/conversation_sentence_7.jpg";
import sentence8 from "@/assets/screen/Walkthrough/conversation_sentence_8.jpg";
import sentence9 from "@/assets/screen/Walkthrough/conversation_sentence_9.jpg";
import exam1 from "@/assets/screen/Walkthrough/exam_screen_1.jpg";
import exam2 from "@/assets/screen/Walkthrough/exam_screen_2.jpg";
import exam3 from "@/assets/screen/Walkthrough/exam_screen_3.jpg";
import exam4 from "@/assets/screen/Walkthrough/exam_screen_4.jpg";
import exam5 from "@/assets/screen/Walkthrough/exam_screen_5.jpg";
import exam6 from "@/assets/screen/Walkthrough/exam_screen_6.jpg";
import exam7 from "@/assets/screen/Walkthrough/exam_screen_7.jpg";
import home1 from "@/assets/screen/Walkthrough/home_screen_1.jpg";
import home2 from "@/assets/screen/Walkthrough/home_screen_2.jpg";
import home3 from "@/assets/screen/Walkthrough/home_screen_3.jpg";
import home4 from "@/assets/screen/Walkthrough/home_screen_4.jpg";
import start1 from "@/assets/screen/Walkthrough/start_exam_1.jpg";
import start2 from "@/assets/screen/Walkthrough/start_exam_2.jpg";
import start3 from "@/assets/screen/Walkthrough/start_exam_3.jpg";
import start4 from "@/assets/screen/Walkthrough/start_exam_4.jpg";
import start5 from "@/assets/screen/Walkthrough/start_exam_5.jpg";
import wordDetail1 from "@/assets/screen/Walkthrough/word_detail_1.jpg";
import word1 from "@/assets/screen/Walkthrough/word_screen_1.jpg";
import word2 from "@/assets/screen/Walkthrough/word_screen_2.jpg";
import word3 from "@/assets/screen/Walkthrough/word_screen_3.jpg";
import word4 from "@/assets/screen/Walkthrough/word_screen_4.jpg";
import word5 from "@/assets/screen/Walkthrough/word_screen_5.jpg";
import word6 from "@/assets/screen/Walkthrough/word_screen_6.jpg";
import word7 from "@/assets/screen/Walkthrough/word_screen_7.jpg";
import word8 from "@/assets/screen/Walkthrough/word_screen_8.jpg";
import word9 from "@/assets/screen/Walkthrough/word_screen_9.jpg";
import type { TextKey } from "@/i18n/texts/types";

/** The first-use guides. Each name is also the key under which "played" is stored. */
export const Walkthrough = {
  homeScreen: "walkthroughOnHomeScreen",
  wordScreen: "walkthroughWordScreen",
  wordDetail: "walkthroughWordDetail",
  examHome: "walkthroughExamHome",
  startExam: "walkthroughStartExam",
  conversationScreen: "walkthroughConversationScreen",
  conversationSentence: "walkthroughConversationSentence",
  conversationDialogue: "walkthroughConversationDialogue",
} as const;

export type WalkthroughName = (typeof Walkthrough)[keyof typeof Walkthrough];

/** Pictures are drawn for a screen this high. */
export const pictureHeight = 844;

/** What is said about a picture, and above or below which height of it. */
export type GuidePage = { picture: ImageSourcePropType; text: TextKey } & (
  { above: number; below?: never } | { below: number; above?: never }
);

export const guides: Record<WalkthroughName, GuidePage[]> = {
  [Walkthrough.homeScreen]: [
    { picture: home1, text: "Guide.Home.Areas", above: 453 },
    { picture: home2, text: "Guide.Home.DailyWord", below: 455 },
    { picture: home3, text: "Guide.Home.Search", below: 84 },
    { picture: home4, text: "Guide.Home.Menu", above: 780 },
  ],
  [Walkthrough.wordScreen]: [
    { picture: word1, text: "Guide.Word.NewArrivals", below: 282 },
    { picture: word2, text: "Guide.Word.TopRanking", below: 282 },
    { picture: word3, text: "Guide.Word.Language", below: 282 },
    { picture: word4, text: "Guide.Word.MyCards", below: 282 },
    { picture: word5, text: "Guide.Word.MyCloud", below: 282 },
    { picture: word6, text: "Guide.Word.DailyWord", below: 431 },
    { picture: word7, text: "Guide.Word.Book", above: 475 },
    { picture: word8, text: "Guide.Word.Heart", below: 653 },
    { picture: word9, text: "Guide.Word.Record", below: 538 },
  ],
  [Walkthrough.wordDetail]: [
    { picture: wordDetail1, text: "Guide.Levels.Level", below: 262 },
  ],
  [Walkthrough.examHome]: [
    { picture: exam1, text: "Guide.Exam.NewArrivals", below: 282 },
    { picture: exam2, text: "Guide.Exam.TopRanking", below: 282 },
    { picture: exam3, text: "Guide.Exam.Kind", below: 282 },
    { picture: exam4, text: "Guide.Exam.Start", below: 282 },
    { picture: exam5, text: "Guide.Exam.MyCloud", below: 282 },
    { picture: exam6, text: "Guide.Exam.DailyQuestion", below: 478 },
    { picture: exam7, text: "Guide.Exam.Record", below: 538 },
  ],
  [Walkthrough.conversationSentence]: [
    { picture: sentence1, text: "Guide.Sentences.Chapter", below: 202 },
    { picture: sentence2, text: "Guide.Sentences.Language", below: 144 },
    { picture: sentence3, text: "Guide.Sentences.Speaker", below: 268 },
    { picture: sentence4, text: "Guide.Sentences.Words", below: 268 },
    { picture: sentence5, text: "Guide.Sentences.Heart", below: 201 },
    { picture: sentence6, text: "Guide.Sentences.Practice", below: 282 },
    { picture: sentence7, text: "Guide.Sentences.Listen", below: 238 },
    { picture: sentence8, text: "Guide.Sentences.Record", above: 753 },
    { picture: sentence9, text: "Guide.Sentences.Exam", below: 144 },
  ],
  [Walkthrough.conversationDialogue]: [
    { picture: dialogue1, text: "Guide.Dialogues.Chapter", below: 202 },
    { picture: dialogue2, text: "Guide.Dialogues.Speaker", below: 284 },
    { picture: dialogue3, text: "Guide.Dialogues.Character", below: 144 },
    { picture: dialogue4, text: "Guide.Dialogues.Record", above: 753 },
  ],
  [Walkthrough.startExam]: [
    { picture: start1, text: "Guide.StartExam.Book", below: 398 },
    { picture: start2, text: "Guide.StartExam.Round", below: 538 },
    { picture: start3, text: "Guide.StartExam.Mode", above: 538 },
    { picture: start4, text: "Guide.StartExam.Parts", above: 616 },
    { picture: start5, text: "Guide.StartExam.Start", above: 696 },
  ],
  [Walkthrough.conversationScreen]: [
    { picture: conversation1, text: "Guide.Conversation.NewArrivals", below: 282 },
    { picture: conversation2, text: "Guide.Conversation.TopRanking", below: 282 },
    { picture: conversation3, text: "Guide.Conversation.Language", below: 282 },
    { picture: conversation4, text: "Guide.Conversation.MySentences", below: 282 },
    { picture: conversation5, text: "Guide.Conversation.MyCloud", below: 282 },
    { picture: conversation6, text: "Guide.Conversation.DailySentence", below: 431 },
    { picture: conversation7, text: "Guide.Conversation.Book", above: 475 },
    { picture: conversation8, text: "Guide.Conversation.Record", below: 508 },
  ],
};
