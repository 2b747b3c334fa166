/*
 * Gives the app's names, phrases and book titles in every interface language. `languages` sets the
 * order, `text` pairs its arguments with that order by index, and `languageFrom` turns a requested
 * code into a key that picks one string from a `Text`. The compiler checks the number of arguments
 * but not their order, so two swapped translations go unnoticed. Areas, study languages and tags
 * are complete records: a new one does not compile until it is translated. `bookTitles` is open
 * instead, and a code without an entry, such as KIVTEST000004, gives undefined.
 */
import type { Tag } from "./books";
import type { Area, StudyLanguage } from "./tables";

/** The interface languages, with the names by which the app asks for them. */
export const languages = ["zh_tw", "zh_cn", "en_us", "ja", "ko", "vi"] as const;
/**
 * Derived from the list, so a code added there becomes a required key of `Text`. The tuple in
 * `text` must grow with it: its result is cast, so with a seventh language and still six arguments
 * `translations[6]` would be undefined without a compile error. A new code also has to go in the
 * same place in both, since they are matched by index alone.
 */
export type Language = (typeof languages)[number];

/** One text in all interface languages. */
export type Text = Record<Language, string>;

/** Traditional and simplified Chinese, English, Japanese, Korean, Vietnamese. */
export const text = (...translations: [string, string, string, string, string, string]) =>
  Object.fromEntries(
    languages.map((language, index) => [language, translations[index]]),
  ) as Text;

/**
 * The match is exact: "ja" gives "ja", while "JA", "ja-JP", "zh-cn" with a hyphen, and null all
 * fall back to "zh_tw". `find` is used because it returns the element itself, already typed as
 * `Language`, so the unchecked input string is never passed on and no cast is needed. The result
 * can therefore index any `Text` directly.
 */
export const languageFrom = (asked: string | null): Language =>
  languages.find((language) => language === asked) ?? "zh_tw";

/** As the app itself calls them. */
export const areaNames: Record<Area, Text> = {
  word: text(
    "單字學習",
    "单词学习",
    "Vocabulary",
    "単語学習",
    "단어 학습",
    "Học từ vựng",
  ),
  exam: text("模擬測驗", "模拟测验", "Mock Exams", "模擬テスト", "모의고사", "Thi thử"),
  conversation: text(
    "情境會話",
    "情景会话",
    "Dialogues",
    "シーン別会話",
    "상황별 회화",
    "Hội thoại",
  ),
  kiv: text(
    "KIV 隨書影音",
    "KIV 随书影音",
    "KIV Book Media",
    "KIV 音声・動画",
    "KIV 교재 음원·영상",
    "KIV Sách nghe nhìn",
  ),
};

/**
 * The keys are the names used in `studyLanguages` and in a book row's `language_name`, so a row's
 * value finds its translations directly. A key equals the traditional Chinese text but is not fit
 * for other readers, not even after converting its characters: 西文 is 西班牙语 in simplified Chinese,
 * and 越語 is 越南语. Changing a displayed name is done in the arguments; changing a key also touches
 * `studyLanguages` and the rows that use it.
 */
export const languageNames: Record<StudyLanguage, Text> = {
  英文: text("英文", "英语", "English", "英語", "영어", "Tiếng Anh"),
  日語: text("日語", "日语", "Japanese", "日本語", "일본어", "Tiếng Nhật"),
  韓語: text("韓語", "韩语", "Korean", "韓国語", "한국어", "Tiếng Hàn"),
  西文: text(
    "西文",
    "西班牙语",
    "Spanish",
    "スペイン語",
    "스페인어",
    "Tiếng Tây Ban Nha",
  ),
  法語: text("法語", "法语", "French", "フランス語", "프랑스어", "Tiếng Pháp"),
  德語: text("德語", "德语", "German", "ドイツ語", "독일어", "Tiếng Đức"),
  泰語: text("泰語", "泰语", "Thai", "タイ語", "태국어", "Tiếng Thái"),
  越語: text("越語", "越南语", "Vietnamese", "ベトナム語", "베트남어", "Tiếng Việt"),
  中文: text("中文", "中文", "Chinese", "中国語", "중국어", "Tiếng Trung"),
  俄語: text("俄語", "俄语", "Russian", "ロシア語", "러시아어", "Tiếng Nga"),
};

/**
 * Names of examinations follow what readers of each language call them, not the literal words. 多益
 * becomes 托业 in simplified Chinese and 토익 in Korean, and 英檢 becomes 全民英检 there but GEPT in the
 * four languages that are not Chinese. They cannot be derived from the key.
 */
export const tagNames: Record<Tag, Text> = {
  生活: text("生活", "生活", "Everyday life", "日常", "일상", "Đời sống"),
  會話: text("會話", "会话", "Conversation", "会話", "회화", "Hội thoại"),
  旅行: text("旅行", "旅行", "Travel", "旅行", "여행", "Du lịch"),
  考試: text("考試", "考试", "Exams", "試験", "시험", "Thi cử"),
  聽力: text("聽力", "听力", "Listening", "リスニング", "듣기", "Nghe"),
  發音: text("發音", "发音", "Pronunciation", "発音", "발음", "Phát âm"),
  多益: text("多益", "托业", "TOEIC", "TOEIC", "토익", "TOEIC"),
  日檢: text("日檢", "日语能力考", "JLPT", "JLPT", "JLPT", "JLPT"),
  韓檢: text("韓檢", "韩语能力考", "TOPIK", "TOPIK", "TOPIK", "TOPIK"),
  英檢: text("英檢", "全民英检", "GEPT", "GEPT", "GEPT", "GEPT"),
};

/**
 * The place of the number differs by language, so it has to be put in for "{0}" and cannot simply
 * go in front: 1200 gives "1200 downloads" in English but "다운로드 1200회" in Korean. The two units
 * have no placeholder, so whoever shows a count joins the number to them. "language(s)" and
 * "tag(s)" serve for one and for several, as there is no separate plural form.
 */
export const phrases = {
  /** "{0}" is a number. */
  downloads: text(
    "{0}次下載",
    "{0}次下载",
    "{0} downloads",
    "{0}回ダウンロード",
    "다운로드 {0}회",
    "{0} lượt tải",
  ),
  language: text("語系", "语言", "Language", "言語", "언어", "Ngôn ngữ"),
  tags: text("標籤", "标签", "Tags", "タグ", "태그", "Thẻ"),
  languageUnit: text("種", "种", "language(s)", "言語", "개 언어", "ngôn ngữ"),
  tagUnit: text("項", "项", "tag(s)", "件", "개", "thẻ"),
};

/** Where a title is missing, the book's own stands. */
export const bookTitles: { [code: string]: Text } = {
  WEN01: text(
    "每天用得到的英文單字",
    "每天用得到的英语单词",
    "English words for every day",
    "毎日使える英単語",
    "매일 쓰는 영어 단어",
    "Từ vựng tiếng Anh dùng mỗi ngày",
  ),
  WJA01: text(
    "五十音之後的第一本日語單字",
    "五十音之后的第一本日语单词",
    "Japanese words: the first book after kana",
    "五十音の次に読む日本語単語",
    "가나 다음에 배우는 첫 일본어 단어",
    "Từ vựng tiếng Nhật đầu tiên sau bảng chữ cái",
  ),
  WKO01: text(
    "看得懂也說得出的韓語單字",
    "看得懂也说得出的韩语单词",
    "Korean words to read and to say",
    "読めて話せる韓国語単語",
    "읽고 말하는 한국어 단어",
    "Từ vựng tiếng Hàn: đọc hiểu và nói được",
  ),
  WES01: text(
    "西班牙文單字起步走",
    "西班牙语单词起步走",
    "First steps in Spanish words",
    "はじめてのスペイン語単語",
    "스페인어 단어 첫걸음",
    "Từ vựng tiếng Tây Ban Nha: những bước đầu tiên",
  ),
  WFR01: text(
    "法語單字第一課",
    "法语单词第一课",
    "French words, lesson one",
    "フランス語単語 第一課",
    "프랑스어 단어 제1과",
    "Từ vựng tiếng Pháp: bài một",
  ),
  WDE01: text(
    "德語單字打地基",
    "德语单词打地基",
    "German words from the ground up",
    "ドイツ語単語の基礎固め",
    "독일어 단어 기초 다지기",
    "Từ vựng tiếng Đức: xây nền tảng",
  ),
  WTH01: text(
    "泰語單字輕鬆開口",
    "泰语单词轻松开口",
    "Thai words, easily said",
    "気軽に話せるタイ語単語",
    "쉽게 말하는 태국어 단어",
    "Từ vựng tiếng Thái: mở miệng là nói",
  ),
  WVI01: text(
    "越南語單字生活包",
    "越南语单词生活包",
    "Vietnamese words for daily life",
    "暮らしのベトナム語単語",
    "생활 베트남어 단어",
    "Từ vựng tiếng Việt trong đời sống",
  ),
  WZH01: text(
    "臺灣華語生活詞彙",
    "台湾华语生活词汇",
    "Everyday Mandarin in Taiwan",
    "台湾華語の生活語彙",
    "대만 중국어 생활 어휘",
    "Tiếng Hoa Đài Loan trong đời sống",
  ),
  WRU01: text(
    "俄語單字入門",
    "俄语单词入门",
    "Russian words for beginners",
    "ロシア語単語入門",
    "러시아어 단어 입문",
    "Nhập môn từ vựng tiếng Nga",
  ),
  WEN02: text(
    "帶著走的旅行英文",
    "带着走的旅行英语",
    "English to take along",
    "旅に持っていく英語",
    "여행에 챙겨 가는 영어",
    "Tiếng Anh mang theo khi du lịch",
  ),
  WEN03: text(
    "辦公室英文：會議與信件",
    "办公室英语：会议与信件",
    "Office English: meetings and mail",
    "オフィス英語：会議とメール",
    "사무실 영어: 회의와 메일",
    "Tiếng Anh công sở: họp hành và thư từ",
  ),
  WJA02: text(
    "日語單字：餐桌與市場",
    "日语单词：餐桌与市场",
    "Japanese words: table and market",
    "日本語単語：食卓と市場",
    "일본어 단어: 식탁과 시장",
    "Từ vựng tiếng Nhật: bàn ăn và chợ",
  ),
  WKO02: text(
    "去韓國玩的韓語單字",
    "去韩国玩的韩语单词",
    "Korean words for a trip to Korea",
    "韓国旅行のための韓国語単語",
    "한국 여행에 필요한 한국어 단어",
    "Từ vựng tiếng Hàn cho chuyến đi Hàn Quốc",
  ),
  XEN01: text(
    "多益模擬試題：聽力與閱讀",
    "托业模拟试题：听力与阅读",
    "TOEIC mock test: listening and reading",
    "TOEIC 模擬試験：リスニング＆リーディング",
    "토익 모의고사: 듣기와 읽기",
    "Đề thi thử TOEIC: nghe và đọc",
  ),
  XJA01: text(
    "日檢 N5 模擬試題",
    "日语能力考 N5 模拟试题",
    "JLPT N5 mock test",
    "JLPT N5 模擬試験",
    "JLPT N5 모의고사",
    "Đề thi thử JLPT N5",
  ),
  XKO01: text(
    "韓檢 TOPIK I 模擬試題",
    "韩语能力考 TOPIK I 模拟试题",
    "TOPIK I mock test",
    "TOPIK I 模擬試験",
    "TOPIK I 모의고사",
    "Đề thi thử TOPIK I",
  ),
  XEN02: text(
    "英檢初級模擬試題",
    "全民英检初级模拟试题",
    "GEPT Elementary mock test",
    "GEPT 初級 模擬試験",
    "GEPT 초급 모의고사",
    "Đề thi thử GEPT sơ cấp",
  ),
  XDE01: text(
    "德語小測驗：基礎文法",
    "德语小测验：基础语法",
    "A short German test: basic grammar",
    "ドイツ語ミニテスト：基礎文法",
    "독일어 미니 테스트: 기초 문법",
    "Bài kiểm tra tiếng Đức ngắn: ngữ pháp cơ bản",
  ),
  CEN01: text(
    "英文會話：從打招呼到約吃飯",
    "英语会话：从打招呼到约吃饭",
    "English dialogues: from hello to dinner",
    "英会話：あいさつから食事の約束まで",
    "영어 회화: 인사에서 식사 약속까지",
    "Hội thoại tiếng Anh: từ lời chào đến bữa tối",
  ),
  CEN02: text(
    "英文短句：十個場面，一句就夠",
    "英语短句：十个场面，一句就够",
    "Short English: ten moments, one sentence each",
    "英語ひとこと：十の場面で役立つ短い文",
    "짧은 영어: 열 가지 상황, 한마디면 충분",
    "Câu tiếng Anh ngắn: mười tình huống, một câu là đủ",
  ),
  CJA01: text(
    "日語會話：東京的一個週末",
    "日语会话：东京的一个周末",
    "Japanese dialogues: a weekend in Tokyo",
    "日本語会話：東京の週末",
    "일본어 회화: 도쿄에서의 주말",
    "Hội thoại tiếng Nhật: một cuối tuần ở Tokyo",
  ),
  CKO01: text(
    "韓語會話：首爾咖啡館",
    "韩语会话：首尔咖啡馆",
    "Korean dialogues: a café in Seoul",
    "韓国語会話：ソウルのカフェ",
    "한국어 회화: 서울의 카페",
    "Hội thoại tiếng Hàn: quán cà phê ở Seoul",
  ),
  KIVTEST000001: text(
    "聽見英文的節奏",
    "听见英语的节奏",
    "Hear the rhythm of English",
    "英語のリズムを聞く",
    "영어의 리듬을 듣다",
    "Nghe nhịp điệu tiếng Anh",
  ),
  KIVTEST000002: text(
    "日語五十音有聲書",
    "日语五十音有声书",
    "Japanese kana, read aloud",
    "音で覚える五十音",
    "소리로 배우는 일본어 가나",
    "Bảng chữ cái tiếng Nhật có âm thanh",
  ),
  KIVTEST000003: text(
    "韓語發音散步",
    "韩语发音散步",
    "A walk through Korean sounds",
    "韓国語発音さんぽ",
    "한국어 발음 산책",
    "Dạo bước cùng phát âm tiếng Hàn",
  ),
};
