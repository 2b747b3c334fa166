import { chapter, dialogue } from "../writing";

const mia = { name: "Mia", color: "#f28a9c", voice: "woman" } as const;
const tom = { name: "Tom", color: "#6b9cf2", voice: "man" } as const;
const waiter = { name: "Waiter", color: "#6fc08c", voice: "narrator" } as const;

export const dialogues = [
  chapter(
    "新鄰居",
    dialogue(
      "搬家的那一天",
      { mia, tom },
      ["tom", "Hi there! Do you need a hand with that box?", "嗨！那個箱子要幫忙嗎？"],
      ["mia", "Oh, yes, please. It's full of books.", "喔，好，麻煩你。裡面全是書。"],
      ["tom", "Wow, it really is! Which floor?", "哇，真的耶！幾樓？"],
      ["mia", "The third. I just moved in today.", "三樓。我今天剛搬進來。"],
      ["mia", "I'm Mia, by the way.", "對了，我是米雅。"],
      [
        "tom",
        "I'm Tom. I live on the third floor too, so we're {neighbors}!",
        "我是湯姆。我也住三樓，那我們是鄰居耶！",
        "neighbor",
      ],
      ["mia", "Really? What a nice surprise.", "真的嗎？真是個驚喜。"],
      [
        "tom",
        "Is the rest of your {furniture} still outside?",
        "你其他的家具還在外面嗎？",
        "furniture",
      ],
      ["mia", "Just one chair. I can get it later.", "只剩一張椅子。我晚點再拿就好。"],
      ["tom", "Let's get it now. It's going to rain.", "現在就去拿吧，快下雨了。"],
      [
        "mia",
        "Thank you so much. Let me make you some tea after that!",
        "真的很謝謝你。等一下讓我泡茶請你喝！",
      ],
    ),
    dialogue(
      "借一把傘",
      { mia, tom },
      ["mia", "Hi, Tom. Sorry to bother you.", "嗨，湯姆。不好意思打擾你。"],
      ["tom", "No problem. What's up?", "沒關係。怎麼了？"],
      [
        "mia",
        "Could I {borrow} an {umbrella}? Mine is at the office.",
        "可以借我一把傘嗎？我的放在公司了。",
        "borrow",
        "umbrella",
      ],
      ["tom", "Sure. Here, take the big one.", "當然。來，拿這把大的。"],
      ["tom", "Are you going far?", "你要去很遠的地方嗎？"],
      [
        "mia",
        "Just to the station. I have a job {interview} at ten.",
        "只到車站。我十點有個工作面試。",
        "interview",
      ],
      ["tom", "At ten? It's already nine thirty!", "十點？現在已經九點半了！"],
      ["mia", "I know! Do you think I can make it?", "我知道！你覺得我來得及嗎？"],
      ["tom", "Not on foot. Come on, I'll drive you.", "用走的來不及。來，我開車載你。"],
      [
        "mia",
        "You're the best {neighbor} in the world!",
        "你是全世界最好的鄰居！",
        "neighbor",
      ],
    ),
  ),
  chapter(
    "一起吃晚飯",
    dialogue(
      "星期五有空嗎？",
      { tom, mia },
      ["tom", "So, how did the {interview} go?", "那，面試結果怎麼樣？", "interview"],
      ["mia", "I got the job! I start on Monday.", "我錄取了！星期一開始上班。"],
      ["tom", "That's great news! We have to celebrate.", "太好了！我們一定要慶祝一下。"],
      ["tom", "Are you free on Friday night?", "你星期五晚上有空嗎？"],
      [
        "mia",
        "I have a class until seven. Is that too late?",
        "我有課上到七點。會太晚嗎？",
      ],
      ["tom", "Not at all. Do you like Thai food?", "一點也不會。你喜歡泰國菜嗎？"],
      ["mia", "I love it, but not too spicy, please.", "很喜歡，但是別太辣。"],
      [
        "tom",
        "Then I know just the place. I'll make a {reservation} for seven thirty.",
        "那我知道一家正合適的。我來訂七點半的位子。",
        "reservation",
      ],
      ["mia", "Perfect. And dinner is on me!", "太好了。而且晚餐我請客！"],
    ),
    dialogue(
      "今晚我請客",
      { mia, tom, waiter },
      [
        "waiter",
        "Good evening. Do you have a {reservation}?",
        "晚安。請問有訂位嗎？",
        "reservation",
      ],
      ["mia", "Yes, a table for two. The name is Tom.", "有，兩位。訂位的名字是湯姆。"],
      ["waiter", "Right this way, please.", "這邊請。"],
      [
        "tom",
        "It's {crowded}, but it smells wonderful.",
        "人好多，不過好香啊。",
        "crowded",
      ],
      ["mia", "What do you {recommend}?", "你們推薦什麼？", "recommend"],
      [
        "waiter",
        "The fish soup. The fish is {fresh} from the market.",
        "魚湯。魚是市場剛送來的，很新鮮。",
        "fresh",
      ],
      ["mia", "Is it very spicy?", "會很辣嗎？"],
      [
        "waiter",
        "A little. I can ask the cook to make it mild.",
        "有一點。我可以請廚師做得不辣。",
      ],
      ["mia", "Yes, please. Two fish soups, then.", "好，麻煩你。那就兩碗魚湯。"],
      ["tom", "To your new job!", "敬你的新工作！"],
      ["mia", "And to good {neighbors}!", "也敬好鄰居！", "neighbor"],
    ),
  ),
];
