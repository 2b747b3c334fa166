import { chapter, conversationBook, sentences } from "./writing";

export const shortEnglish = conversationBook("CEN02", {
  sentence: [
    chapter(
      "十個場面",
      sentences(
        "排隊的時候",
        ["Excuse me, are you in line?", "不好意思，請問你在排隊嗎？"],
        ["Go ahead. I'm still deciding.", "你先吧，我還在想。"],
      ),
      sentences(
        "點咖啡",
        ["A small latte to go, please.", "一杯小杯拿鐵外帶，謝謝。"],
        ["Can I get it with less ice?", "可以少冰嗎？"],
        ["That's all, thanks.", "這樣就好，謝謝。"],
      ),
      sentences(
        "結帳",
        ["Can I pay by card?", "可以刷卡嗎？"],
        ["Could I have a {receipt}, please?", "可以給我收據嗎？", "receipt"],
        ["I don't need a bag, thanks.", "我不需要袋子，謝謝。"],
      ),
      sentences(
        "問路",
        ["Excuse me, where's the nearest station?", "不好意思，最近的車站在哪裡？"],
        ["Am I going in the right {direction}?", "我走的方向對嗎？", "direction"],
        ["Is it far on foot?", "走路會很遠嗎？"],
      ),
      sentences(
        "搭電梯",
        ["Which floor?", "請問到幾樓？"],
        ["Could you hold the {elevator}, please?", "可以幫我擋一下電梯嗎？", "elevator"],
      ),
      sentences(
        "接電話",
        ["Can I call you back in five minutes?", "我五分鐘後回電給你好嗎？"],
        ["Would you like to leave a {message}?", "您要留言嗎？", "message"],
        ["Sorry, you have the wrong number.", "抱歉，你打錯了。"],
      ),
      sentences(
        "沒聽清楚",
        ["Sorry, could you say that again?", "不好意思，可以再說一次嗎？"],
        ["Could you speak a little more slowly?", "可以說慢一點嗎？"],
        ["What does that mean?", "那是什麼意思？"],
      ),
      sentences(
        "請人幫忙",
        ["Could you take a photo of us?", "可以幫我們拍張照嗎？"],
        ["Could I {borrow} your pen for a second?", "可以借一下你的筆嗎？", "borrow"],
      ),
      sentences(
        "找座位",
        ["Is this seat taken?", "這個位子有人坐嗎？"],
        ["Would you mind moving over a little?", "可以麻煩你往旁邊坐一點嗎？"],
        ["Here, take my seat.", "來，我的位子給你坐。"],
      ),
      sentences("道別", ["I have to run. Talk to you later!", "我得走了，晚點聊！"]),
    ),
  ],
  conversation: [],
});
