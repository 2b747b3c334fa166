/*
 * Defines the closed vocabulary for tagging exam questions, together with the names shown for each
 * tag in six languages. The tables are the single source: the types are derived from their keys,
 * so a new key with its names is at once a valid tag. Tags are stored on questions as plain keys,
 * and the displayed names are looked up by them, so a name can be reworded without touching a
 * question, but a renamed key cannot.
 */
import { text, type Text } from "../catalogue/translations";

/**
 * What a question tests. The analysis of a round counts right and wrong answers by these, under
 * the names that stand here. Add to the lists what a question needs.
 */
export type Tested = { kind: Kind; subject: Subject; ability: Ability };

/**
 * Becomes the union of the table's keys, such as "verbForm" or "detail", so a misspelt tag like
 * "verbform" is refused by the type check.
 */
export type Kind = keyof typeof kinds;
/**
 * Follows the table in the same way: removing a subject turns each typed use of it into a compile
 * error instead of a tag without a name.
 */
export type Subject = keyof typeof subjects;
/**
 * Independent of the kind: two questions of kind "connective" may train different abilities,
 * "reasoning" in one and "grammar" in another.
 */
export type Ability = keyof typeof abilities;

/**
 * Returns its argument unchanged; the work is done in the types. Name is inferred from the keys,
 * so each value is checked to be a Text while the exact keys survive. Annotating a table as
 * Record<string, Text> instead would widen Kind, Subject and Ability to any string. It has to
 * stand above the tables, since they call it while the module loads.
 */
const table = <Name extends string>(names: Record<Name, Text>) => names;

/** What a question asks for. The analysis lists these under the part that the question stands in. */
export const kinds = table({
  wordForm: text("詞性變化", "词性变化", "Word form", "品詞", "품사", "Dạng từ"),
  verbForm: text(
    "動詞形式",
    "动词形式",
    "Verb form",
    "動詞の形",
    "동사 활용",
    "Dạng động từ",
  ),
  preposition: text("介系詞", "介词", "Preposition", "前置詞", "전치사", "Giới từ"),
  particle: text("助詞", "助词", "Particle", "助詞", "조사", "Trợ từ"),
  connective: text("連接詞", "连接词", "Connective", "接続詞", "접속어", "Từ nối"),
  pronoun: text("代名詞", "代词", "Pronoun", "代名詞", "대명사", "Đại từ"),
  article: text(
    "冠詞與格",
    "冠词与格",
    "Article and case",
    "冠詞と格",
    "관사와 격",
    "Mạo từ và cách",
  ),
  wordChoice: text(
    "字義選擇",
    "词义选择",
    "Word choice",
    "語彙の選択",
    "어휘 선택",
    "Chọn từ",
  ),
  kanjiReading: text(
    "漢字讀音",
    "汉字读音",
    "Reading of kanji",
    "漢字の読み",
    "한자 읽기",
    "Cách đọc Kanji",
  ),
  writing: text(
    "漢字寫法",
    "汉字写法",
    "Writing in kanji",
    "漢字の書き方",
    "한자 쓰기",
    "Cách viết Kanji",
  ),
  paraphrase: text(
    "相近說法",
    "近义表达",
    "Paraphrase",
    "言い換え",
    "바꿔 말하기",
    "Cách nói tương đương",
  ),
  sentenceOrder: text(
    "句子重組",
    "句子排序",
    "Sentence order",
    "文の並べ替え",
    "문장 배열",
    "Sắp xếp câu",
  ),
  missingSentence: text(
    "句子插入",
    "句子插入",
    "Missing sentence",
    "文の挿入",
    "문장 넣기",
    "Điền câu",
  ),
  mainIdea: text("主旨", "主旨", "Main idea", "主旨", "주제", "Ý chính"),
  detail: text("細節", "细节", "Detail", "詳細", "세부 내용", "Chi tiết"),
  inference: text("推論", "推断", "Inference", "推論", "추론", "Suy luận"),
  picture: text(
    "看圖判斷",
    "看图判断",
    "Picture",
    "写真・イラスト",
    "그림 보기",
    "Tranh ảnh",
  ),
  response: text("應答", "应答", "Response", "応答", "응답", "Đối đáp"),
  place: text("地點", "地点", "Place", "場所", "장소", "Địa điểm"),
  nextStep: text(
    "下一步行動",
    "下一步行动",
    "Next step",
    "次の行動",
    "다음 행동",
    "Hành động tiếp theo",
  ),
});

/** What a question is about. */
export const subjects = table({
  office: text("辦公室", "办公室", "Office", "オフィス", "사무실", "Văn phòng"),
  business: text(
    "商務往來",
    "商务往来",
    "Business",
    "ビジネス",
    "비즈니스",
    "Kinh doanh",
  ),
  staff: text("人事", "人事", "Staff", "人事", "인사", "Nhân sự"),
  travel: text(
    "交通與旅行",
    "交通与旅行",
    "Travel",
    "交通・旅行",
    "교통과 여행",
    "Đi lại và du lịch",
  ),
  shopping: text("購物", "购物", "Shopping", "買い物", "쇼핑", "Mua sắm"),
  food: text("飲食", "饮食", "Food", "食事", "음식", "Ăn uống"),
  home: text(
    "家庭與居住",
    "家庭与居住",
    "Home",
    "家庭・住まい",
    "가정과 집",
    "Gia đình và nhà ở",
  ),
  school: text("學校", "学校", "School", "学校", "학교", "Trường học"),
  health: text("健康", "健康", "Health", "健康", "건강", "Sức khỏe"),
  leisure: text(
    "休閒與活動",
    "休闲与活动",
    "Leisure",
    "余暇・行事",
    "여가와 행사",
    "Giải trí và sự kiện",
  ),
  everyday: text(
    "日常生活",
    "日常生活",
    "Everyday life",
    "日常生活",
    "일상생활",
    "Đời sống hằng ngày",
  ),
});

/** What a learner needs for it: the corners of the ability chart. */
export const abilities = table({
  vocabulary: text("詞彙", "词汇", "Vocabulary", "語彙", "어휘", "Từ vựng"),
  grammar: text("文法", "语法", "Grammar", "文法", "문법", "Ngữ pháp"),
  reading: text("閱讀理解", "阅读理解", "Reading", "読解", "독해", "Đọc hiểu"),
  listening: text("聽力理解", "听力理解", "Listening", "聴解", "듣기", "Nghe hiểu"),
  reasoning: text("推理判斷", "推理判断", "Reasoning", "推論", "추론", "Suy luận"),
});
