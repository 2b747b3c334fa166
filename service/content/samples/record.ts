/*
 * Makes every sample from the two tables below. A track is spoken into a WAV file in a temporary
 * folder and encoded from there as MP3; a video goes through `film`, which draws, speaks and joins
 * its slides; one video also gets a subtitle file. The results go to `recorded`, which is emptied
 * first, so a name taken out of a table loses its file with the next run. The keys of the tables
 * become the file names, so renaming a key renames the file: `KIVTEST000001_1` gives
 * `KIVTEST000001_1.mp3`.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { tones } from "../pictures/books";
import { film, speak, subtitlesOf, type Film } from "../recording/film";
import { run } from "../recording/run";

/**
 * Records the sample tracks and videos of the catalogue. They are kept in the repository, because
 * it takes `espeak-ng`, `lame` and `ffmpeg`: run `npx tsx service/content/samples/record.ts` after
 * a change.
 */

const tracks: { [name: string]: { voice: string; text: string } } = {
  KIVTEST000001_1: {
    voice: "en-us",
    text: "Would you like a cup of tea? I'd like a cup of tea, and a slice of cake.",
  },
  KIVTEST000001_2: {
    voice: "en-us",
    text: "The train is leaving at ten. Let's meet at the station at half past nine.",
  },
  KIVTEST000002_1: { voice: "ja", text: "あ、い、う、え、お。あめ、いぬ、うみ。" },
  KIVTEST000002_2: { voice: "ja", text: "か、き、く、け、こ。かさ、きつね、くつ。" },
  KIVTEST000003_1: { voice: "ko", text: "음악을 들어요. 한국어를 배워요." },
  KIVTEST000003_2: { voice: "ko", text: "책이 있어요. 같이 읽어요." },
  KIVTEST000004_1: { voice: "en-us", text: "Check it out. Turn it off. Pick it up." },
  KIVTEST000004_2: { voice: "en-us", text: "Can I have an apple, an orange and an egg?" },
  KIVTEST000004_3: { voice: "en-us", text: "Not at all. Come in and take a seat." },
  KIVTEST000005_1: {
    voice: "en-us",
    text: "It rained all afternoon. Anna opened the door, and a red umbrella stood there.",
  },
  KIVTEST000005_2: {
    voice: "en-us",
    text: "Whose umbrella was it? Nobody on the street had ever seen it before.",
  },
  KIVTEST000006_1: { voice: "es", text: "Buenos días. ¿Cuánto cuestan las manzanas?" },
  KIVTEST000006_2: { voice: "es", text: "Medio kilo de tomates, por favor. Gracias." },
  KIVTEST000007_1: { voice: "fr", text: "Un bon vin blanc. Un bon pain." },
  KIVTEST000007_2: { voice: "fr", text: "Bonjour, madame. Comment allez-vous ?" },
  KIVTEST000008_1: { voice: "de", text: "Wie spät ist es? Es ist halb drei." },
  KIVTEST000009_1: { voice: "ja", text: "いってきます。いってらっしゃい。" },
  KIVTEST000009_2: { voice: "ja", text: "ただいま。おかえりなさい。" },
  KIVTEST000010_1: { voice: "ko", text: "괜찮아요. 천천히 하세요." },
  KIVTEST000010_2: { voice: "ko", text: "내일 만나요." },
  KIVTEST000011_1: { voice: "vi", text: "Ma. Má. Mà. Mả. Mã. Mạ." },
  KIVTEST000011_2: { voice: "vi", text: "Xin chào. Cảm ơn. Tạm biệt." },
  KIVTEST000012_1: {
    voice: "en-us",
    text: "This is a message for Mister Lee. Please call me back by Friday afternoon.",
  },
  KIVTEST000012_2: {
    voice: "en-us",
    text: "Attention, please. The train to the airport leaves from platform two.",
  },
};

/**
 * None of these sets `seconds`, so each slide stands for 4: six slides make 24 seconds, and the
 * fifteen of `word-endings` make 60. Without a `voice`, `film` speaks with `en-us`, so a video in
 * another language has to name its own. Only `speech` is read aloud, while title and note are just
 * drawn; a new speech has to fit into the 3.7 seconds that its slide leaves it. A slide without
 * `speech` gets the melody instead, which at 4 seconds is one round of its eight notes and starts
 * afresh on each such slide.
 */
const videos: { [name: string]: Film } = {
  KIVTEST000001: {
    tone: tones.green,
    slides: [
      {
        title: ["聽見英文的節奏"],
        note: "Listen to the rhythm.",
        figure: "drum",
        speech: "Listen to the rhythm.",
      },
      {
        title: ["TEA"],
        note: "一個重音：一拍",
        figure: "teacup-without-handle",
        speech: "Tea.",
      },
      {
        title: ["a CUP of TEA"],
        note: "a 和 of 輕輕帶過",
        figure: "teapot",
        speech: "A cup of tea.",
      },
      {
        title: ["I'd LIKE a CUP of TEA."],
        note: "三個重音，三拍說完",
        figure: "musical-notes",
        speech: "I'd like a cup of tea.",
      },
      {
        title: ["換你說說看"],
        note: "I'd LIKE a SLICE of CAKE.",
        figure: "shortcake",
        speech: "I'd like a slice of cake.",
      },
      {
        title: ["重音對了，", "句子就聽得懂"],
        figure: "headphone",
        speech: "Now you can hear the beat.",
      },
    ],
  },
  KIVTEST000004: {
    tone: tones.sky,
    slides: [
      {
        title: ["字和字，怎麼接？"],
        note: "Check it out.",
        figure: "link",
        speech: "Check it out.",
      },
      {
        title: ["check + it"],
        note: "k 接到後面的 i",
        figure: "check-mark-button",
        speech: "Check it.",
      },
      {
        title: ["an + apple"],
        note: "聽起來像 a napple",
        figure: "red-apple",
        speech: "An apple.",
      },
      {
        title: ["turn + it + off"],
        note: "三個字，一口氣",
        figure: "light-bulb",
        speech: "Turn it off.",
      },
      {
        title: ["換你說說看"],
        note: "Take a seat.",
        figure: "chair",
        speech: "Take a seat.",
      },
      {
        title: ["子音接母音，", "就是連音"],
        figure: "headphone",
        speech: "That's all it is.",
      },
    ],
  },
  KIVTEST000006: {
    tone: tones.brick,
    voice: "es",
    slides: [
      {
        title: ["在市場買番茄"],
        note: "¡Buenos días!",
        figure: "tomato",
        speech: "Buenos días.",
      },
      {
        title: ["¿Cuánto cuesta?"],
        note: "多少錢？",
        figure: "coin",
        speech: "¿Cuánto cuesta?",
      },
      {
        title: ["Medio kilo, por favor."],
        note: "請給我半公斤。",
        figure: "shopping-bags",
        speech: "Medio kilo, por favor.",
      },
      {
        title: ["¿Algo más?"],
        note: "還要別的嗎？",
        figure: "thinking-face",
        speech: "¿Algo más?",
      },
      {
        title: ["No, gracias."],
        note: "不用了，謝謝。",
        figure: "waving-hand",
        speech: "No, gracias.",
      },
      {
        title: ["五句話，", "提著袋子回家"],
        note: "¡Hasta luego!",
        figure: "house",
        speech: "Hasta luego.",
      },
    ],
  },
  KIVTEST000009: {
    tone: tones.rose,
    voice: "ja",
    slides: [
      {
        title: ["出門前的一句話"],
        note: "いってきます。",
        figure: "bento-box",
        speech: "いってきます。",
      },
      {
        title: ["いってきます。"],
        note: "出門的人說：我去去就回",
        figure: "running-shoe",
        speech: "いってきます。",
      },
      {
        title: ["いってらっしゃい。"],
        note: "在家的人說：路上小心",
        figure: "waving-hand",
        speech: "いってらっしゃい。",
      },
      {
        title: ["ただいま。"],
        note: "我回來了",
        figure: "door",
        speech: "ただいま。",
      },
      {
        title: ["おかえりなさい。"],
        note: "歡迎回家",
        figure: "house",
        speech: "おかえりなさい。",
      },
      {
        title: ["一問一答，", "今天就開始說"],
        figure: "speech-balloon",
        speech: "いってきます。",
      },
    ],
  },
  "word-endings": {
    tone: tones.blue,
    slides: [
      {
        title: ["看字尾，認詞性"],
        note: "一分鐘，學會七個字尾",
        figure: "magnifying-glass-tilted-left",
      },
      {
        title: ["名詞：-tion"],
        note: "a short demonstration",
        figure: "loudspeaker",
        speech: "A short demonstration.",
      },
      {
        title: ["名詞：-ment"],
        note: "a new agreement",
        figure: "memo",
        speech: "A new agreement.",
      },
      {
        title: ["動詞：-ize"],
        note: "organize a meeting",
        figure: "spiral-calendar",
        speech: "Organize a meeting.",
      },
      {
        title: ["動詞：-en"],
        note: "widen the road",
        figure: "motorway",
        speech: "Widen the road.",
      },
      {
        title: ["形容詞：-ful"],
        note: "a careful driver",
        figure: "automobile",
        speech: "A careful driver.",
      },
      {
        title: ["形容詞：-able"],
        note: "a comfortable chair",
        figure: "chair",
        speech: "A comfortable chair.",
      },
      {
        title: ["副詞：-ly"],
        note: "drive carefully",
        figure: "automobile",
        speech: "Drive carefully.",
      },
      {
        title: ["小心例外"],
        note: "friendly 是形容詞",
        figure: "hugging-face",
        speech: "A friendly neighbor.",
      },
      {
        title: ["先看空格的位置"],
        note: "a short ____ of the software",
        figure: "thinking-face",
      },
      { title: ["冠詞、形容詞後面，", "放名詞"], figure: "light-bulb" },
      {
        title: ["demonstration"],
        note: "字尾 -tion，就是它",
        figure: "check-mark-button",
        speech: "Demonstration.",
      },
      { title: ["再試一題"], note: "Sales have risen ____.", figure: "chart-increasing" },
      {
        title: ["steadily"],
        note: "怎樣上升？用副詞，字尾 -ly",
        figure: "check-mark-button",
        speech: "Sales have risen steadily.",
      },
      { title: ["先看位置，再看字尾"], note: "答案就只剩一個", figure: "trophy" },
    ],
  },
  "study-method": {
    tone: tones.orange,
    slides: [
      { title: ["單字怎麼背", "才不會忘？"], figure: "brain" },
      {
        title: ["新學的單字，", "頭一天忘得最快"],
        note: "這是記憶本來的樣子",
        figure: "thinking-face",
      },
      { title: ["隔一天，複習一次"], note: "只要幾分鐘", figure: "calendar" },
      { title: ["隔三天，再一次"], note: "錯的字多看一眼", figure: "memo" },
      { title: ["隔一週，最後一次"], note: "大部分的字都留下來了", figure: "trophy" },
      { title: ["今天就從", "十個字開始"], figure: "seedling" },
    ],
  },
};

/**
 * Works strictly in sequence. `run` throws when a program is absent or fails, which rejects this
 * promise and skips the rest. By then the old recordings are gone, so `recorded` is complete only
 * after a run that came to its end.
 */
async function main() {
  // Taken from the place of the script, not from the working directory, so it can be started from
  // anywhere.
  const target = join(__dirname, "recorded");
  // The WAV files are only a step on the way to MP3. Kept here, they don't end up among the
  // recordings in the repository.
  const folder = mkdtempSync(join(tmpdir(), "samples-"));
  // Unlike `recordAll`, this keeps nothing: these files are named by key and not by their words,
  // so an existing file wouldn't show that its text has changed. `force` lets the first run pass,
  // when there is no folder yet.
  rmSync(target, { recursive: true, force: true });
  // Without `recursive` this throws if the folder exists, so it depends on the removal just
  // before.
  mkdirSync(target);

  for (const [name, { voice, text }] of Object.entries(tracks)) {
    const spoken = join(folder, `${name}.wav`);
    // No speed is given, so tracks are read at the default of 135 words a minute. The call returns
    // only when `espeak-ng` has ended, so the WAV file is complete when `lame` opens it.
    speak(voice, text, spoken);
    // `-m m` makes it mono and `-b 48` sets 48 kbit/s, which keeps files of plain speech small.
    run("lame", "--quiet", "-m", "m", "-b", "48", spoken, join(target, `${name}.mp3`));
  }
  for (const [name, video] of Object.entries(videos)) {
    // Waiting here makes one film at a time. `film` writes to a temporary folder of its own, so
    // its numbered files can't collide with the tracks.
    await film(video, join(target, `${name}.mp4`));
  }
  // Built from the same entry as the video, so its times follow the slides. All six slides have a
  // speech, which gives six cues, the last from 00:00:20.000 to 00:00:24.000. It has to be written
  // after the folder was emptied, and a change of the slides needs no second edit here.
  writeFileSync(join(target, "KIVTEST000001.vtt"), subtitlesOf(videos.KIVTEST000001));
  rmSync(folder, { recursive: true });
}

main();
