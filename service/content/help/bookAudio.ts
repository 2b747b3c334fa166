/*
 * Answers what learners ask about the sound and videos of their books. Each `text` call takes its
 * wordings by position: traditional Chinese, simplified Chinese, English, Japanese, Korean,
 * Vietnamese. `helpIn` later picks one language, wraps each paragraph of an answer in its own
 * `<p>` and joins them. A wording put in the wrong place would still be a string, so it would
 * simply appear to readers of another language.
 */
import { text } from "../catalogue/translations";
import type { Question } from "./help";

/**
 * The ids come from the position in this list, "kiv-1" to "kiv-4" at present, so putting a new
 * question in the middle renumbers those after it. Answers become HTML as they stand; a literal
 * "<" or "&" needs escaping. Names of buttons and pages are quoted as each language of the app
 * shows them, so renaming one there means changing it here in that language alone. Paragraph order
 * matters too: the second paragraph on audio that stops says "in the same place" and relies on the
 * settings path given in the first.
 */
export const bookAudio: Question[] = [
  {
    question: text(
      "怎麼聽書裡的音檔？",
      "怎么听书里的音频？",
      "How do I play my book's audio?",
      "本の音声はどうやって聞きますか",
      "책의 음원은 어떻게 듣나요?",
      "Làm sao để nghe âm thanh của sách?",
    ),
    answer: [
      text(
        "登入後，按畫面右上角的掃描圖示，對準書頁上的 QR Code。第一次會先下載這本書的音檔，之後沒有網路也能聽。",
        "登录后，按画面右上角的扫描图标，对准书页上的二维码。第一次会先下载这本书的音频，之后没有网络也能听。",
        "Log in, press the scan icon at the top right, and point the phone at the QR code on the page. The first time, the book's audio is downloaded; after that it plays offline too.",
        "ログインして画面右上のスキャンアイコンを押し、本のページのQRコードにかざしてください。初回は音声をダウンロードし、その後はオフラインでも聞けます。",
        "로그인한 뒤 화면 오른쪽 위의 스캔 아이콘을 누르고 책에 있는 QR 코드를 비추세요. 처음에는 음원을 내려받고, 그다음부터는 인터넷 없이도 들을 수 있습니다.",
        "Đăng nhập, bấm biểu tượng quét ở góc trên bên phải rồi hướng vào mã QR trên trang sách. Lần đầu, âm thanh của sách sẽ được tải về; sau đó bạn có thể nghe cả khi không có mạng.",
      ),
    ],
  },
  {
    question: text(
      "書裡的影片要怎麼看？",
      "书里的视频要怎么看？",
      "How do I watch my book's videos?",
      "本の動画はどうやって見ますか",
      "책의 영상은 어떻게 보나요?",
      "Làm sao để xem video của sách?",
    ),
    answer: [
      text(
        "登入後，按畫面右上角的掃描圖示，對準影片的 QR Code，影片就會開始播放。看影片需要網路。",
        "登录后，按画面右上角的扫描图标，对准视频的二维码，视频就会开始播放。看视频需要网络。",
        "Log in, press the scan icon at the top right, and point the phone at the video's QR code: the video starts. Videos need the internet.",
        "ログインして画面右上のスキャンアイコンを押し、動画のQRコードにかざすと再生が始まります。動画の再生にはインターネット接続が必要です。",
        "로그인한 뒤 화면 오른쪽 위의 스캔 아이콘을 누르고 영상의 QR 코드를 비추면 재생됩니다. 영상을 보려면 인터넷이 필요합니다.",
        "Đăng nhập, bấm biểu tượng quét ở góc trên bên phải rồi hướng vào mã QR của video, video sẽ phát ngay. Cần có mạng để xem video.",
      ),
      text(
        "看過一次後，不用再掃描：到「KIV 隨書影音」的「我的雲端」，就能在「我的影片」找到這本書。",
        "看过一次后，不用再扫描：到“KIV 随书影音”的“我的云端”，就能在“我的视频”找到这本书。",
        "After the first time you needn't scan again: the book is in “KIV Book Media” → “Cloud”, under “Video”.",
        "一度見た本は、もうスキャンしなくても「KIV 音声・動画」→「クラウド」の「動画」から開けます。",
        "한 번 본 책은 다시 스캔하지 않아도 ‘KIV 교재 음원·영상’ → ‘내 클라우드’의 ‘내 영상’에서 열 수 있습니다.",
        "Sau lần đầu, bạn không cần quét lại: sách nằm trong “KIV Sách nghe nhìn” → “Đám mây của tôi”, ở mục “Video của tôi”.",
      ),
    ],
  },
  {
    question: text(
      "音檔播到一半，為什麼自己停了？",
      "音频播到一半，为什么自己停了？",
      "Why does the audio stop by itself?",
      "音声が途中で止まるのはなぜですか",
      "음원이 왜 저절로 멈추나요?",
      "Vì sao âm thanh tự dừng?",
    ),
    answer: [
      text(
        "可能是播放器的「定時播放」開著：時間一到就會停止。時間長短可以在「會員專區」→「系統設定」→「基本設定」更改。",
        "可能是播放器的“定时播放”开着：时间一到就会停止。时间长短可以在“会员中心”→“系统设置”→“基本设置”更改。",
        "The player's sleep timer may be on: it stops the sound when its time is up. You can change its length in “Member Area” → “Settings” → “General”, under “Timing Play”.",
        "プレーヤーの「スリープタイマー」がオンになっているかもしれません。時間になると止まります。長さは「マイページ」→「システム設定」→「基本設定」で変えられます。",
        "플레이어의 타이머가 켜져 있을 수 있습니다. 시간이 되면 멈춥니다. 길이는 ‘마이페이지’ → ‘시스템 설정’ → ‘기본 설정’의 ‘재생 타이머’에서 바꿀 수 있습니다.",
        "Có thể chức năng “Hẹn giờ tắt” của trình phát đang bật: hết giờ, âm thanh sẽ dừng. Bạn có thể đổi thời gian trong “Cá nhân” → “Cài đặt hệ thống” → “Cài đặt chung”.",
      ),
      text(
        "如果每次都在一頁的最後停下來，請在同一個地方打開「自動播放下一頁」。",
        "如果每次都在一页的最后停下来，请在同一个地方打开“自动播放下一页”。",
        "If it always stops at the end of a page, switch on “Autoplay Next Page” in the same place.",
        "いつもページの終わりで止まる場合は、同じ場所で「次のページを自動再生」をオンにしてください。",
        "항상 한 페이지가 끝날 때 멈춘다면 같은 곳에서 ‘다음 페이지 자동 재생’을 켜 주세요.",
        "Nếu âm thanh luôn dừng ở cuối trang, hãy bật “Tự động phát trang tiếp theo” ở cùng chỗ đó.",
      ),
    ],
  },
  {
    question: text(
      "下載音檔會用到行動數據嗎？",
      "下载音频会用到移动数据吗？",
      "Does audio use mobile data?",
      "モバイル通信は使われますか",
      "음원을 내려받을 때 모바일 데이터를 쓰나요?",
      "Có tốn dữ liệu di động không?",
    ),
    answer: [
      text(
        "沒有 Wi-Fi 時，下載前會先問您。如果不想每次都被問，可以到「會員專區」→「系統設定」→「基本設定」，關閉「僅用 WiFi 下載」。",
        "没有 Wi-Fi 时，下载前会先问您。如果不想每次都被问，可以到“会员中心”→“系统设置”→“基本设置”，关闭“仅用 Wi-Fi 下载”。",
        "Without Wi-Fi, the app asks you before it downloads. If you would rather not be asked, switch off “Download over Wi-Fi Only” in “Member Area” → “Settings” → “General”.",
        "Wi-Fiにつながっていないときは、ダウンロードの前に確認します。確認が不要な場合は、「マイページ」→「システム設定」→「基本設定」で「Wi-Fiでのみダウンロード」をオフにしてください。",
        "Wi-Fi가 아닐 때는 내려받기 전에 먼저 물어봅니다. 매번 묻는 것이 번거롭다면 ‘마이페이지’ → ‘시스템 설정’ → ‘기본 설정’에서 ‘Wi-Fi에서만 다운로드’를 끄세요.",
        "Khi không có Wi-Fi, ứng dụng sẽ hỏi bạn trước khi tải. Nếu không muốn bị hỏi, hãy tắt “Chỉ tải qua Wi-Fi” trong “Cá nhân” → “Cài đặt hệ thống” → “Cài đặt chung”.",
      ),
    ],
  },
];
