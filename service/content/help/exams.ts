/*
 * Answers what learners ask about mock exams: the two modes, past results, and breaks. `helpIn`
 * offers the list under the topic "exam", choosing one language from each `text`, whose six
 * wordings must keep their order.
 */
import { text } from "../catalogue/translations";
import type { Question } from "./help";

/**
 * The first question becomes "exam-1", and the others count on from there. The `<b>` tags around
 * the names of the modes work because answers are passed on as HTML; questions get no paragraph
 * tags, so keep them to plain text. These answers promise how the app behaves: listening and
 * reading are timed apart, pausing stops the clock, and leaving without handing in gives no
 * result. Whoever changes one of these has to change all six wordings.
 */
export const exams: Question[] = [
  {
    question: text(
      "練習模式和擬真模式有什麼不同？",
      "练习模式和仿真模式有什么不同？",
      "How do “Practice” and “Real Test” differ?",
      "練習モードと本番モードの違いは？",
      "연습 모드와 실전 모드는 어떻게 다른가요?",
      "“Luyện tập” khác “Thi thật” ở đâu?",
    ),
    answer: [
      text(
        "<b>練習模式</b>可以只挑幾個大題來做。<b>擬真模式</b>要做完整回試題，聽力和閱讀分開計時，就像正式考試。",
        "<b>练习模式</b>可以只挑几个大题来做。<b>仿真模式</b>要做完整回试题，听力和阅读分开计时，就像正式考试。",
        "In <b>Practice</b> you may choose just some parts. <b>Real Test</b> takes you through the whole round, with listening and reading timed separately, as in the real exam.",
        "<b>練習モード</b>では、解きたいパートだけを選べます。<b>本番モード</b>では1回分をすべて解き、リスニングとリーディングの時間は本番と同じように別々に計られます。",
        "<b>연습 모드</b>에서는 원하는 파트만 골라 풀 수 있습니다. <b>실전 모드</b>에서는 한 회 전체를 풀고, 실제 시험처럼 듣기와 읽기 시간을 따로 잽니다.",
        "Ở chế độ <b>Luyện tập</b>, bạn có thể chỉ chọn vài phần. Ở chế độ <b>Thi thật</b>, bạn làm trọn một đề; phần nghe và phần đọc được tính giờ riêng như khi thi thật.",
      ),
    ],
  },
  {
    question: text(
      "考過的試題，去哪裡看成績和詳解？",
      "考过的试题，去哪里看成绩和详解？",
      "Where are my past results?",
      "過去の結果と解説はどこですか",
      "지난 결과와 해설은 어디에서 보나요?",
      "Xem lại kết quả thi ở đâu?",
    ),
    answer: [
      text(
        "到「模擬測驗」的「開始測驗」，選試題本和回數，下面就會列出每次的成績。點一下成績，再按「查看詳解」。",
        "到“模拟测验”的“开始测验”，选试题本和回数，下面就会列出每次的成绩。点一下成绩，再按“查看详解”。",
        "Under “Mock Exams”, open “Start Exam” and choose the book and the round: your attempts are listed below it. Press one, then “View Analysis”.",
        "「模擬テスト」の「テスト開始」で問題集と回を選ぶと、その下にこれまでの結果が並びます。結果を押してから「解説を見る」を押してください。",
        "‘모의고사’의 ‘시험 시작’에서 문제집과 회차를 고르면 그 아래에 지금까지의 결과가 나옵니다. 결과를 누른 다음 ‘해설 보기’를 누르세요.",
        "Vào “Thi thử”, mở “Bắt đầu thi”, chọn sách đề và đề: các lần làm bài được liệt kê bên dưới. Bấm vào một lần, rồi bấm “Xem giải thích”.",
      ),
    ],
  },
  {
    question: text(
      "考到一半，可以先休息嗎？",
      "考到一半，可以先休息吗？",
      "Can I take a break during an exam?",
      "テストの途中で休憩できますか",
      "시험 도중에 쉴 수 있나요?",
      "Có thể nghỉ giữa chừng không?",
    ),
    answer: [
      text(
        "可以。按計時器旁的暫停鈕，時間就會停下來，按「繼續測驗」再接著作答。若選擇離開而不交卷，這次的作答不會留下成績。",
        "可以。按计时器旁的暂停按钮，时间就会停下来，按“继续测验”再接着作答。若选择离开而不交卷，这次的作答不会留下成绩。",
        "Yes. The pause button beside the clock stops the time; “Continue” takes you back. If you leave without handing in, the attempt gets no result.",
        "はい。時計の横の一時停止ボタンを押すと時間が止まり、「テストを再開」で続きから解けます。提出せずに終了すると、その回の結果は残りません。",
        "네. 시계 옆의 일시 정지 버튼을 누르면 시간이 멈추고, ‘계속 풀기’를 누르면 이어서 풀 수 있습니다. 제출하지 않고 나가면 그 시험의 결과는 남지 않습니다.",
        "Có. Bấm nút tạm dừng cạnh đồng hồ để dừng thời gian, rồi bấm “Làm tiếp” để tiếp tục. Nếu thoát mà không nộp bài, lần làm đó sẽ không có kết quả.",
      ),
    ],
  },
];
