/*
 * Holds four help entries on vocabulary study: missing sound, falling progress, studying offline
 * and finding marked words. Each entry pairs one short question with a list of answer parts, and
 * every wording goes through text, which takes the same sentence in six languages. The calls run
 * once, when the module loads, and the finished array is the sole export. Nothing links the
 * entries by key, so facts that two of them share have to be kept in step by hand.
 */
import { text } from "../catalogue/translations";
import type { Question } from "./help";

/**
 * The arguments of text are told apart by position alone: traditional Chinese, simplified Chinese,
 * English, Japanese, Korean, Vietnamese. Two swapped strings still compile and merely show the
 * wrong language. Button and menu names are quoted inside the sentences and differ by language:
 * the sort order is "Ebbinghaus" in English but 忘却曲線 in Japanese, so a renamed button means
 * editing six strings. Where a wording has bold tags, each translation carries its own pair. The
 * first and third entries both say that sounds need the internet; change them together.
 */
export const words: Question[] = [
  {
    question: text(
      "聽不到單字的發音怎麼辦？",
      "听不到单词的发音怎么办？",
      "I can't hear the words",
      "単語の発音が聞こえません",
      "단어 발음이 들리지 않아요",
      "Không nghe thấy phát âm",
    ),
    answer: [
      text(
        "發音要連上網路才能播放，請先確認手機有網路。",
        "发音需要联网才能播放，请先确认手机已联网。",
        "The words are played over the internet: check that your phone is online.",
        "発音の再生にはインターネット接続が必要です。まず接続をご確認ください。",
        "발음은 인터넷에 연결되어 있어야 재생됩니다. 먼저 연결 상태를 확인해 주세요.",
        "Phát âm cần có internet để phát. Trước hết hãy kiểm tra kết nối của điện thoại.",
      ),
      text(
        "接著邊播放邊按音量鍵，把<b>媒體音量</b>調大；它和鈴聲音量是分開的。如果連著藍牙耳機或喇叭，聲音會從那裡出來。",
        "然后边播放边按音量键，把<b>媒体音量</b>调大；它和铃声音量是分开的。如果连着蓝牙耳机或音箱，声音会从那里出来。",
        "Then press the volume keys while a word is playing: the <b>media volume</b> is separate from the ringtone's. If Bluetooth earphones or a speaker are connected, the sound comes from there.",
        "次に、再生中に音量ボタンを押して<b>メディアの音量</b>を上げてください。着信音の音量とは別です。Bluetoothのイヤホンやスピーカーにつながっていると、音はそちらから出ます。",
        "그다음 재생 중에 음량 버튼을 눌러 <b>미디어 음량</b>을 키워 주세요. 벨소리 음량과는 별개입니다. 블루투스 이어폰이나 스피커가 연결되어 있으면 소리가 그쪽에서 납니다.",
        "Sau đó bấm phím âm lượng trong lúc đang phát để tăng <b>âm lượng nội dung</b>; âm lượng này khác với âm lượng chuông. Nếu đang kết nối tai nghe hoặc loa Bluetooth, âm thanh sẽ phát ra ở đó.",
      ),
      text(
        "還是聽不到嗎？回到上一頁，按最下面的「線上客服」，附上截圖告訴我們。",
        "还是听不到吗？返回上一页，按最下面的“在线客服”，附上截图告诉我们。",
        "Still nothing? Go back, press “Online Support” at the bottom of the list, and send us a screenshot.",
        "それでも聞こえない場合は、前のページに戻り、一番下の「オンラインサポート」からスクリーンショットを添えてお知らせください。",
        "그래도 들리지 않으면 이전 화면 맨 아래의 ‘온라인 문의’에서 스크린샷과 함께 알려 주세요.",
        "Vẫn không nghe thấy? Hãy quay lại trang trước, bấm “Hỗ trợ trực tuyến” ở cuối trang và gửi ảnh chụp màn hình cho chúng tôi.",
      ),
    ],
  },
  {
    question: text(
      "學會的單字，進度為什麼又變少了？",
      "学会的单词，进度为什么又变少了？",
      "Why does my progress go down?",
      "単語の進度が下がるのはなぜですか",
      "외운 단어의 진도가 왜 다시 줄어드나요?",
      "Vì sao tiến độ của từ lại giảm?",
    ),
    answer: [
      text(
        "進度是照記憶曲線算的：幾天沒複習，它就慢慢下降，提醒您這個字快忘了。複習一次又會升高，而且之後降得更慢。",
        "进度是按记忆曲线计算的：几天没复习，它就慢慢下降，提醒您这个词快忘了。复习一次又会升高，而且之后降得更慢。",
        "Progress follows the forgetting curve: after some days without review it sinks, to tell you that the word is about to slip away. Each review lifts it again, and it then sinks more slowly.",
        "進度は忘却曲線に沿って計算されます。何日か復習しないと少しずつ下がり、忘れかけていることを知らせます。復習するとまた上がり、その後は下がり方がゆるやかになります。",
        "진도는 망각 곡선에 따라 계산됩니다. 며칠 복습하지 않으면 조금씩 내려가 곧 잊어버릴 단어임을 알려 줍니다. 복습하면 다시 올라가고, 그 뒤로는 더 천천히 내려갑니다.",
        "Tiến độ được tính theo đường cong lãng quên: vài ngày không ôn, nó giảm dần để nhắc rằng bạn sắp quên từ đó. Mỗi lần ôn, tiến độ lại tăng và sau đó giảm chậm hơn.",
      ),
      text(
        "在單字列表的「排序」選「艾賓浩斯」，就會照記憶的程度排列。",
        "在单词列表的“排序”里选“艾宾浩斯”，就会按记忆的程度排列。",
        "In the word list, choose “Ebbinghaus” under “Sequence” to sort the words by how well you remember them.",
        "単語リストの「並び順」で「忘却曲線」を選ぶと、覚えている度合いの順に並びます。",
        "단어 목록의 ‘정렬’에서 ‘에빙하우스’를 고르면 기억하는 정도에 따라 정렬됩니다.",
        "Trong danh sách từ, chọn “Ebbinghaus” ở mục “Sắp xếp” để xếp các từ theo mức độ ghi nhớ.",
      ),
    ],
  },
  {
    question: text(
      "沒有網路也能學單字嗎？",
      "没有网络也能学单词吗？",
      "Can I study words offline?",
      "オフラインでも単語を学習できますか",
      "인터넷 없이도 단어를 공부할 수 있나요?",
      "Học từ khi không có mạng?",
    ),
    answer: [
      text(
        "可以。單字書下載完成後，單字卡和測驗不用網路也能用；只有發音和圖片需要連線。",
        "可以。单词书下载完成后，单词卡和测验不用网络也能用；只有发音和图片需要联网。",
        "Yes. Once a word book has been downloaded, its cards and exams work offline; only sounds and pictures need the internet.",
        "はい。単語帳をダウンロードすれば、カードとテストはオフラインで使えます。発音と画像だけは接続が必要です。",
        "네. 단어책을 내려받으면 단어 카드와 시험은 인터넷 없이도 쓸 수 있습니다. 발음과 그림만 연결이 필요합니다.",
        "Có. Sau khi tải sách từ vựng, bạn có thể dùng thẻ từ và bài kiểm tra khi không có mạng; chỉ phát âm và hình ảnh cần kết nối.",
      ),
    ],
  },
  {
    question: text(
      "收藏的單字在哪裡？",
      "收藏的单词在哪里？",
      "Where are the words I marked?",
      "お気に入りの単語はどこですか",
      "즐겨찾기한 단어는 어디에 있나요?",
      "Từ đã đánh dấu nằm ở đâu?",
    ),
    answer: [
      text(
        "按單字或書名旁的愛心，就會收進畫面下方的「我的最愛」。再按一次愛心，就會取消收藏。",
        "按单词或书名旁的爱心，就会收进画面下方的“我的收藏”。再按一次爱心，就会取消收藏。",
        "Press the heart beside a word or a book, and it is kept under “Favorite” at the bottom of the screen. Press the heart again to remove it.",
        "単語や本の横にあるハートを押すと、画面下の「お気に入り」に入ります。もう一度押すと、お気に入りから外れます。",
        "단어나 책 옆의 하트를 누르면 화면 아래의 ‘즐겨찾기’에 담깁니다. 하트를 다시 누르면 빠집니다.",
        "Bấm hình trái tim cạnh một từ hoặc một cuốn sách để lưu vào “Yêu thích” ở cuối màn hình. Bấm lần nữa để bỏ lưu.",
      ),
    ],
  },
];
