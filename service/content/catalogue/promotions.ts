/*
 * Holds the promotion banners, the activities they can lead to and the captions of the sample
 * videos. A promotion's target names either a book code or an id in the record that `activities`
 * returns, such as "travel" or "listening". These links are plain strings that the compiler does
 * not compare, so an id renamed on one side must be renamed on the other. Articles and captions
 * are built with `text` and so carry all interface languages.
 */
import { day } from "../day";
import { text, type Text } from "./translations";

/** Where a banner leads: an activity or a book. */
type Target = { activity: string } | { book: string };

/** Banners say something in a language to learn, so that they suit every reader. */
export type Promotion = { picture: string; target: Target };

/**
 * `satisfies` checks each entry against `Promotion` but keeps the exact keys in the type, so
 * `promotions.tea` is known and a misspelt name does not compile; an annotation with an index
 * signature would lose that. Use `picture`, not the key, to find the image: `smallTalk` has
 * "small-talk".
 */
export const promotions = {
  journey: { picture: "journey", target: { activity: "travel" } },
  tea: { picture: "tea", target: { book: "KIVTEST000001" } },
  kana: { picture: "kana", target: { book: "KIVTEST000002" } },
  exam: { picture: "exam", target: { book: "XEN01" } },
  cafe: { picture: "cafe", target: { book: "CKO01" } },
  listening: { picture: "listening", target: { activity: "listening" } },
  market: { picture: "market", target: { book: "WES01" } },
  bakery: { picture: "bakery", target: { book: "WFR01" } },
  morning: { picture: "morning", target: { book: "WDE01" } },
  noodles: { picture: "noodles", target: { book: "WVI01" } },
  pass: { picture: "pass", target: { book: "XJA01" } },
  cheer: { picture: "cheer", target: { book: "XKO01" } },
  steps: { picture: "steps", target: { book: "XEN02" } },
  luck: { picture: "luck", target: { book: "XDE01" } },
  hello: { picture: "hello", target: { book: "CEN01" } },
  weekend: { picture: "weekend", target: { book: "CJA01" } },
  smallTalk: { picture: "small-talk", target: { book: "CEN02" } },
} satisfies { [name: string]: Promotion };

/**
 * `until` may be missing, as in "listening", so a reader of this type has to handle an activity
 * without a last day.
 */
export type Activity = {
  /** Paragraphs; the first one is the heading. */
  article: Text[];
  /** The last day, if it ends. */
  until?: string;
  /**
   * Book codes of any kind may be mixed: "travel" lists word books beside CJA01 and KIVTEST000002.
   * They are typed as plain strings, so a mistyped code still compiles.
   */
  books: string[];
};

/**
 * A function, not a constant, because `until` is counted from `day` at each call; a value fixed on
 * import would grow stale in a process that runs for long. Looking up an id that is not listed
 * gives undefined.
 */
export const activities = (): { [id: string]: Activity } => ({
  travel: {
    until: day(21, "-"),
    article: [
      text(
        "出發前，先學會三句話",
        "出发前，先学会三句话",
        "Three sentences before you leave",
        "出発の前に、三つのひとこと",
        "떠나기 전에 세 마디",
        "Ba câu trước khi lên đường",
      ),
      text(
        "「你好」、「謝謝」、「這個多少錢？」會了這三句，市場、車站和小餐館就不再陌生。",
        "“你好”、“谢谢”、“这个多少钱？”会了这三句，市场、车站和小餐馆就不再陌生。",
        "“Hello”, “thank you” and “how much is this?” With these, markets, stations and small restaurants open up to you.",
        "「こんにちは」「ありがとう」「いくらですか」。この三つで、市場も駅も小さな食堂も、ぐっと近くなります。",
        "“안녕하세요”, “감사합니다”, “이거 얼마예요?” 이 세 마디면 시장도 역도 작은 식당도 낯설지 않습니다.",
        "“Xin chào”, “cảm ơn” và “cái này bao nhiêu tiền?” Chỉ với ba câu ấy, chợ, nhà ga và quán ăn nhỏ sẽ không còn xa lạ.",
      ),
      text(
        "挑一本目的地的單字書，每天十分鐘，上飛機時你已經準備好了。",
        "挑一本目的地的单词书，每天十分钟，上飞机时你已经准备好了。",
        "Choose the word book of the place you are going to. Ten minutes a day, and you will be ready when you board.",
        "行き先のことばの単語帳を選んで、一日十分。飛行機に乗るころには、準備ができています。",
        "목적지의 단어장을 골라 하루 10분씩 공부해 보세요. 비행기에 오를 때쯤이면 준비가 끝나 있습니다.",
        "Hãy chọn cuốn từ vựng của nơi bạn sắp đến. Mỗi ngày mười phút, lên máy bay là bạn đã sẵn sàng.",
      ),
    ],
    books: [
      "WEN02",
      "WKO02",
      "WES01",
      "WFR01",
      "WTH01",
      "WVI01",
      "CJA01",
      "KIVTEST000002",
    ],
  },
  listening: {
    article: [
      text(
        "聽懂，從節奏開始",
        "听懂，从节奏开始",
        "Understanding starts with rhythm",
        "聞き取りは、リズムから",
        "듣기는 리듬에서 시작합니다",
        "Nghe hiểu bắt đầu từ nhịp điệu",
      ),
      text(
        "先不看字，聽三遍；再看著文字跟讀；最後闔上書，把聽到的說出來。",
        "先不看字，听三遍；再看着文字跟读；最后合上书，把听到的说出来。",
        "Listen three times without the text. Then read along. Then close the book and say what you heard.",
        "まず文字を見ずに三回聞き、次に文字を追って声に出し、最後に本を閉じて、聞いたことを言ってみましょう。",
        "먼저 글을 보지 않고 세 번 듣고, 다음에는 글을 보며 따라 읽고, 마지막에는 책을 덮고 들은 것을 말해 보세요.",
        "Trước hết, hãy nghe ba lần mà không nhìn chữ. Sau đó đọc theo. Cuối cùng, gấp sách lại và nói ra điều đã nghe.",
      ),
    ],
    books: ["KIVTEST000001", "KIVTEST000002", "KIVTEST000003", "XEN01", "XKO01"],
  },
});

/** The captions of the sample videos, by the name of their file. */
export const videoCaptions: { [name: string]: Text } = {
  "study-method": text(
    "單字怎麼背才不會忘？三次複習，抓住快要溜走的記憶",
    "单词怎么背才不会忘？三次复习，抓住快要溜走的记忆",
    "How to keep the words you learn: three reviews, at the right moment",
    "覚えた単語を忘れないコツ：ちょうどよいときに三回の復習",
    "외운 단어를 잊지 않는 법: 알맞은 때에 세 번 복습하기",
    "Học từ vựng mà không quên: ôn ba lần, đúng lúc",
  ),
  KIVTEST000001: text(
    "聽見英文的節奏：重音對了，句子就聽得懂",
    "听见英语的节奏：重音对了，句子就听得懂",
    "The rhythm of English: hear the stress, and the sentence makes sense",
    "英語のリズム：強いところが聞こえれば、文がわかる",
    "영어의 리듬: 강세가 들리면 문장이 이해됩니다",
    "Nhịp điệu tiếng Anh: nghe ra trọng âm là hiểu cả câu",
  ),
};
