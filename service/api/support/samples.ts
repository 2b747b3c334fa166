import { addressesAt } from "../../content/catalogue/addresses";
import { settings } from "../../settings";
import type { Store } from "../../store";
import { taipeiMember } from "../members/samples";

type Message = {
  /** Days before today, and the time of day there. */
  asked: [days: number, time: string];
  questions: string;
  replied?: [days: number, time: string];
  /** HTML. */
  report?: string;
  photos?: string[];
};
type Thread = { title: string; isDone?: boolean; messages: Message[] };

const { picture } = addressesAt(settings.origin);

const threads: Thread[] = [
  {
    title: "每天用得到的英文單字",
    messages: [
      {
        asked: [12, "09:05"],
        questions: "請問這本單字書下載後，出國沒有網路也能用嗎？",
        replied: [12, "11:20"],
        report:
          "<p>您好！下載完成後，單字、解釋和測驗題都在手機裡，沒有網路也能學。只有<strong>發音</strong>需要連線才能播放。</p>",
      },
      {
        asked: [11, "00:30"],
        questions: "了解！那我在飛機上做的測驗，進度會算進去嗎？",
        replied: [11, "10:02"],
        report: "<p>會的。進度記在您的手機裡，離線時做的單字卡和測驗都算。</p>",
      },
      {
        asked: [11, "12:10"],
        questions: "太好了。昨天學會的單字，今天進度怎麼又變少了？",
        replied: [11, "15:45"],
        report:
          "<p>這是<em>忘記的速度</em>，不是錯誤。進度會照記憶曲線慢慢下降，提醒您該複習了；複習得越多次，降得就越慢。</p>",
      },
      {
        asked: [10, "09:14"],
        questions: "原來如此。有沒有辦法先看到最需要複習的單字？",
        replied: [10, "13:31"],
        report:
          "<p>有的！在單字列表上方點「排序」，選「艾賓浩斯」，就會先列出最需要複習的單字。祝您學習愉快！</p>",
      },
    ],
  },
  {
    title: "修改會員資料",
    isDone: true,
    messages: [
      {
        asked: [6, "13:45"],
        questions: "我換了電子信箱，要去哪裡改？",
        replied: [6, "16:08"],
        report:
          "<p>請到「會員專區」→「我的帳號」→「修改會員資料」，改好備用信箱後按「確認」就完成了。</p>",
      },
    ],
  },
  {
    title: "書籍音檔沒有聲音",
    messages: [
      {
        asked: [2, "21:37"],
        questions: "掃描書上的 QR Code 後，播放器有在跑，可是完全聽不到聲音。附上截圖。",
        photos: [picture("support/silent-player")],
        replied: [1, "09:12"],
        report: `<p>您好，謝謝您的截圖！請依序試試：</p>
          <ol>
            <li>播放時按手機側邊的音量鍵，把<strong>媒體音量</strong>調大。</li>
            <li>關閉藍牙，聲音可能跑到耳機或喇叭去了。</li>
          </ol>
          <p><img src="${picture("support/volume-keys")}"></p>
          <p><img src="${picture("support/bluetooth")}"></p>
          <p>還是聽不到的話，請回信告訴我們手機型號。書的其他資訊在<a href="https://shop.example.org">言波書店</a>。</p>`,
      },
    ],
  },
  {
    title: "其他建議",
    messages: [
      {
        asked: [1, "23:10"],
        questions: "希望能有更多泰語的會話書，謝謝！",
      },
    ],
  },
];

export function addSampleTickets(store: Store) {
  for (const { title, isDone, messages } of threads) {
    let mainID = 0;
    for (const { asked, questions, replied, report, photos } of messages) {
      const questionsTime = moment(asked);
      const id = questionsTime * 1000;
      store.run(
        `INSERT INTO tickets (id, member_uid, mainID, title, questions, questionsTime,
                              report, reportTime, isReport, isDone, imagesURL)
         VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?)`,
        [
          id,
          taipeiMember,
          mainID,
          title,
          questions,
          questionsTime,
          report ?? null,
          replied ? moment(replied) : 0,
          report ? 1 : 0,
          isDone && mainID === 0 ? 1 : 0,
          photos?.join("|") ?? null,
        ],
      );
      mainID ||= id;
    }
  }
}

function moment([days, time]: [number, string]): number {
  const [hours, minutes] = time.split(":").map(Number);
  const date = new Date();
  date.setDate(date.getDate() - days);
  return date.setHours(hours, minutes, 0, 0);
}
