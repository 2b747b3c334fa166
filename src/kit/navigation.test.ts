import { canReturnTo, pathTo } from "./navigation";

test.each([
  ["MemberStack", ["BottomTabWord", "MemberStack", "LearnRecord"]],
  ["WordStack", ["BottomTabWord", "WordStack", "LearnRecord"]],
  ["FavoriteStack", ["BottomTabWord", "WordStack", "LearnRecord"]],
])("a screen of several tabs opens in the one in front, here %s", (tab, path) => {
  expect(pathTo("LearnRecord", ["BottomTab", "BottomTabWord"], tab)).toEqual(path);
});

test.each([
  // [route, open routes of the root stack, where it opens]
  ["Search", ["BottomTab"], ["Search"]],
  ["BottomTabExam", ["BottomTab"], ["BottomTabExam"]],
  [
    "CloudScreen",
    ["BottomTab", "BottomTabConversation"],
    ["BottomTabConversation", "ConversationStack", "CloudScreen"],
  ],
  [
    "UpdateInfo",
    ["BottomTab", "BottomTabWord"],
    ["BottomTabWord", "MemberStack", "UpdateInfo"],
  ],
  [
    "UpdateInfo",
    ["BottomTab", "BottomTabWord", "Search"],
    ["BottomTabWord", "MemberStack", "UpdateInfo"],
  ],
  ["NotificationAd1", ["BottomTab"], ["BottomTab", "HomePage", "NotificationAd1"]],
  ["LearnRecord", ["BottomTab"], ["BottomTab", "MemberStack", "LearnRecord"]],
  ["ChapterOverview", ["BottomTab"], ["ChapterOverview"]],
  [
    "ChapterOverview",
    ["BottomTabConversation"],
    ["BottomTabConversation", "ConversationStack", "ChapterOverview"],
  ],
  [
    "MySentenceCard",
    ["Landing"],
    ["BottomTabConversation", "ConversationStack", "MySentenceCard"],
  ],
])("%s with %j open stands at %j", (name, open, path) => {
  expect(pathTo(name, open)).toEqual(path);
});

test.each([
  // [route, open routes of the root stack, whether it is returned to]
  ["Search", ["BottomTab", "Search", "BookDetail"], true],
  ["Search", ["BottomTab", "Search", "BottomTabWord", "WordExam"], false],
  ["BottomTabWord", ["BottomTab", "BottomTabWord", "SentenceExam", "Search"], false],
  ["BottomTabWord", ["BottomTab", "WordExam", "BottomTabWord", "Search"], true],
  ["WordExam", ["BottomTab", "BottomTabWord", "WordExam", "BottomTabWord"], false],
  ["ExamScreen", ["BottomTab", "ExamScreen", "QuestionListScreen"], true],
  ["ExamScreen", ["BottomTab", "ExamScreen", "WordExam", "BottomTabExam"], false],
])("whether %s is returned to with %j open: %s", (name, open, returns) => {
  expect(canReturnTo(name, open)).toBe(returns);
});
