/** The four learning areas, and the text key of each one's name. */
const areaTopics = {
  kiv: { id: "kiv", nameKey: "Homepage.MyCloudScreen.KIV" },
  word: { id: "word", nameKey: "Homepage.NavigationList.Word" },
  exam: { id: "exam", nameKey: "Exam.ExamHomePageScreen.Title" },
  conversation: {
    id: "conversation",
    nameKey: "Conversation.ConversationHomePageScreen.Title",
  },
} as const;

export default areaTopics;
