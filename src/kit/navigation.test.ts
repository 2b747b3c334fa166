import { pathTo } from "./navigation";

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
