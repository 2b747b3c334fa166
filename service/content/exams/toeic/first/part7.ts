/*
 * Builds the reading sets of PART 7: pages to read, followed by the questions about them. A page
 * is either a text with its Chinese translation or a poster given by key, and one set may combine
 * the two. Questions lean on the pages of their own set alone, while their codes run on across
 * both sets, from 147 to 149 and from 150 to 154. The introduction placed before this part speaks
 * of single texts or pairs, so a set has one or two pages. Here the first set has one and the
 * second has two.
 */
import { passageSets } from "../../writing/reading";

/**
 * 149 rests on three dates: the old store closes on August 28 and the new one opens on September
 * 3, so on August 30 both are shut and only the website takes orders. In the second set, 152 to
 * 154 need the poster, whose contents appear here only through the reasons: stand 1 entrance, no
 * power, $60; stand 2 entrance, power, $90; stand 3 garden, power, $70; stand 4 garden, no power,
 * $40. The letter asks for entrance and power, which leaves stand 2, answer B. If the poster
 * changes, check these reasons and answers against it.
 */
export const part7 = passageSets("PART 7", [
  {
    pages: [
      {
        text: "<b>Harbor Books is moving!</b>\nAfter twelve years on Mill Road, Harbor Books will open its new store at 48 Station Street on September 3. The new store is twice as large as the old one and has a small café on the second floor.\nTo celebrate, the first fifty customers on opening day will receive a free canvas bag.\nThe old store will be closed from August 28, so that we can pack our books. During that week you can still order on our website. Orders will be sent as usual.",
        chinese:
          "<b>港灣書店要搬家了！</b>\n港灣書店在磨坊路十二年之後，將於九月三日在車站街 48 號開新店。新店是舊店的兩倍大，二樓有一間小咖啡館。\n為了慶祝，開幕當天前五十位顧客可以獲得一個免費的帆布袋。\n舊店從八月二十八日起關閉，好讓我們打包書籍。這一週仍然可以在網站上訂購，商品照常寄出。",
      },
    ],
    questions: [
      {
        code: "147",
        question: "What is the notice mainly about?",
        chinese: "這則公告主要在說什麼？",
        options: [
          ["A sale of used books", "二手書特賣", "公告裡沒有提到特賣或二手書。"],
          ["A job at a café", "咖啡館的工作", "咖啡館只是新店的一部分，沒有徵人。"],
          [
            "A store's new location",
            "商店的新地點",
            "正確。標題就說要搬家，內文說明新地址和開幕日。",
          ],
          ["A change in a website", "網站的更動", "網站照常可以訂購，沒有更動。"],
        ],
        answer: "C",
        tests: { kind: "mainIdea", subject: "shopping", ability: "reading" },
        notes: ["問主旨時，先看標題和第一句。"],
      },
      {
        code: "148",
        question: "What is true about the new store?",
        chinese: "關於新店，哪一項正確？",
        options: [
          [
            "It has a place to drink coffee.",
            "店裡有喝咖啡的地方。",
            "正確。二樓有一間小咖啡館（a small café）。",
          ],
          ["It is on Mill Road.", "它在磨坊路上。", "磨坊路是舊店；新店在車站街。"],
          [
            "It opens on August 28.",
            "它八月二十八日開幕。",
            "八月二十八日是舊店關閉的日子；新店九月三日開幕。",
          ],
          [
            "It is smaller than the old one.",
            "它比舊店小。",
            "新店是舊店的兩倍大（twice as large）。",
          ],
        ],
        answer: "A",
        tests: { kind: "detail", subject: "shopping", ability: "reading" },
        notes: ["twice as large as 是「兩倍大」，half as large as 是「一半大」。"],
      },
      {
        code: "149",
        question: "What can customers do on August 30?",
        chinese: "顧客在八月三十日可以做什麼？",
        options: [
          ["Visit the old store", "到舊店去", "舊店從八月二十八日起就關閉了。"],
          ["Get a free bag", "領免費的袋子", "袋子在九月三日開幕當天才送。"],
          [
            "Have coffee on Station Street",
            "在車站街的店裡喝咖啡",
            "新店九月三日才開幕。",
          ],
          [
            "Order books online",
            "在網路上訂書",
            "正確。兩家店都沒有開，但是網站照常接受訂購。",
          ],
        ],
        answer: "D",
        tests: { kind: "inference", subject: "shopping", ability: "reasoning" },
        notes: ["把日期排成一條線：8/28 舊店關閉 → 8/30 → 9/3 新店開幕，答案就清楚了。"],
      },
    ],
  },
  {
    pages: [
      {
        text: "From: Elena Novak\nTo: Martin Reyes\nSubject: City Food Fair\n\nDear Mr. Reyes,\nOur bakery would like to book a stand at the City Food Fair. We can only come on Saturday, since our own shop is open on Sundays.\nWe will bake on the spot, so we need electricity for our oven. Last year we stood in the garden, and many visitors did not find us. This time we would like to be at the main entrance.\nPlease let me know if this is possible.\nKind regards,\nElena Novak",
        chinese:
          "寄件人：艾蓮娜・諾瓦克\n收件人：馬丁・雷耶斯\n主旨：城市美食展\n\n雷耶斯先生您好：\n我們麵包店想在城市美食展預訂一個攤位。我們只能在星期六參加，因為星期日自己的店要營業。\n我們會在現場烘焙，所以烤箱需要用電。去年我們的攤位在花園，很多訪客找不到我們。這次我們希望在大門口。\n請告訴我是否可行。\n艾蓮娜・諾瓦克敬上",
      },
      { poster: "food-fair-stands" },
    ],
    questions: [
      {
        code: "150",
        question: "Why did Ms. Novak write to Mr. Reyes?",
        chinese: "諾瓦克女士為什麼寫信給雷耶斯先生？",
        options: [
          ["To order some bread", "訂購麵包", "她自己開麵包店，不是來訂麵包的。"],
          ["To offer him a job", "提供他工作", "信裡沒有提到工作機會。"],
          ["To complain about a price", "抱怨價格", "信裡沒有提到價格。"],
          [
            "To reserve a place at an event",
            "在活動中預訂位置",
            "正確。第一句就說想預訂美食展的攤位。",
          ],
        ],
        answer: "D",
        tests: { kind: "mainIdea", subject: "business", ability: "reading" },
        notes: ["book 當動詞是「預訂」，和 reserve 意思相同。"],
      },
      {
        code: "151",
        question: "Why will the bakery not be at the fair on Sunday?",
        chinese: "麵包店星期日為什麼不參加美食展？",
        options: [
          [
            "The fair takes place only on Saturday.",
            "美食展只在星期六舉行。",
            "只在星期六參加的是麵包店，信裡沒有說美食展只有一天。",
          ],
          ["The oven is too small.", "烤箱太小。", "信裡說烤箱需要電，沒有說太小。"],
          [
            "Its own shop will be open.",
            "自己的店要營業。",
            "正確。信裡說 since our own shop is open on Sundays。",
          ],
          [
            "Few visitors come on Sundays.",
            "星期日訪客很少。",
            "訪客找不到攤位是去年的事，和星期日沒有關係。",
          ],
        ],
        answer: "C",
        tests: { kind: "detail", subject: "business", ability: "reading" },
        notes: ["since 除了「自從」，也是「因為」：後面就是原因。"],
      },
      {
        code: "152",
        question: "Which stand would suit the bakery best?",
        chinese: "哪一個攤位最適合這家麵包店？",
        options: [
          ["Stand 1", "1 號攤位", "在大門口，但是沒有電，烤箱不能用。"],
          ["Stand 2", "2 號攤位", "正確。兩個條件都符合：在大門口，而且有電。"],
          ["Stand 3", "3 號攤位", "有電，但是在花園；去年在那裡很多人找不到。"],
          ["Stand 4", "4 號攤位", "在花園，也沒有電，兩個條件都不符合。"],
        ],
        answer: "B",
        tests: { kind: "inference", subject: "business", ability: "reasoning" },
        notes: ["兩頁的題目：先從信裡找條件，再到表格裡一項一項刪去。"],
      },
      {
        code: "153",
        question: "When does the fair open to visitors?",
        chinese: "美食展什麼時候開放訪客入場？",
        options: [
          ["At 6 A.M.", "早上六點", "表格裡沒有這個時間。"],
          ["At 7 A.M.", "早上七點", "七點是攤位開始布置的時間。"],
          ["At 10 A.M.", "早上十點", "正確。表格最下面寫著 Fair opens at 10 A.M.。"],
          ["At 6 P.M.", "下午六點", "表格裡沒有這個時間。"],
        ],
        answer: "C",
        tests: { kind: "detail", subject: "leisure", ability: "reading" },
        notes: ["set up 是「布置、架設」，在開放入場以前進行。"],
      },
      {
        code: "154",
        question: "How much does a garden stand without electricity cost?",
        chinese: "花園裡沒有電的攤位多少錢？",
        options: [
          ["$40", "40 元", "正確。4 號攤位在花園，沒有電，一天 40 元。"],
          ["$60", "60 元", "這是大門口沒有電的 1 號攤位。"],
          ["$70", "70 元", "這是花園裡有電的 3 號攤位。"],
          ["$90", "90 元", "這是大門口有電的 2 號攤位。"],
        ],
        answer: "A",
        tests: { kind: "detail", subject: "business", ability: "reading" },
        notes: ["題目有兩個條件（花園、沒有電），兩個都要看。"],
      },
    ],
  },
]);
