import { useIsFocused } from "@react-navigation/native";
import { createContext, useContext, useEffect } from "react";
import type { ImageSourcePropType } from "react-native";
import home1 from "@/assets/screen/Walkthrough/home_screen_1.jpg";
import home2 from "@/assets/screen/Walkthrough/home_screen_2.jpg";
import home3 from "@/assets/screen/Walkthrough/home_screen_3.jpg";
import home4 from "@/assets/screen/Walkthrough/home_screen_4.jpg";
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
import { readValue, writeValue } from "@/platform/keyValue";
import { log } from "@/platform/log";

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

/** A guide whose pictures are still to come does not show, and stays due. */
const pictures: { [Name in WalkthroughName]?: ImageSourcePropType[] } = {
  [Walkthrough.homeScreen]: [home1, home2, home3, home4],
  [Walkthrough.wordScreen]: [
    word1,
    word2,
    word3,
    word4,
    word5,
    word6,
    word7,
    word8,
    word9,
  ],
  [Walkthrough.wordDetail]: [wordDetail1],
};

export type Guide = { pictures: ImageSourcePropType[]; onLastPagePress: () => void };

export const WalkthroughContext = createContext<(guide: Guide) => void>(() => {});

/**
 * Lays a screen's guide over the app until the learner has once tapped through it. A screen that
 * was opened beneath another waits until it is in front.
 */
export function useWalkthrough(name: WalkthroughName) {
  const showGuide = useContext(WalkthroughContext);
  const isFocused = useIsFocused();

  useEffect(() => {
    const sources = pictures[name];
    if (!sources || !isFocused) return;
    let isLeft = false;
    const fail = (error: unknown) => log.warn(name, error);
    const onLastPagePress = () => void writeValue(name, "played").catch(fail);
    readValue(name).then((value) => {
      if (value === "played" || isLeft) return;
      showGuide({ pictures: sources, onLastPagePress });
    }, fail);
    return () => {
      isLeft = true;
    };
  }, [name, showGuide, isFocused]);
}
