/** An album of a printed book's audio, as its zip holds it. */
export type Album = {
  serial: string;
  letter: "A" | "B" | "C";
  /** Of `espeak-ng`, and how many words it speaks in a minute. */
  voice: string;
  speed: number;
  /** What is read on each page, track by track, by the page's number. */
  pages: { [page: string]: string[] };
};

export const albums: Album[] = [
  {
    serial: "KIVTEST000001",
    letter: "A",
    voice: "en-us",
    speed: 140,
    pages: {
      "001": [
        "Page one. Listen to the strong words.",
        "I'd like a cup of tea.",
        "Now you: I'd like a slice of cake.",
      ],
      "002": ["Page two. The train is leaving at ten."],
      "005": [
        "Page five. Where did you put the keys?",
        "They are on the table, next to the door.",
      ],
    },
  },
  {
    serial: "KIVTEST000001",
    letter: "B",
    voice: "en-us",
    speed: 95,
    pages: {
      "001": ["Slowly, please. I'd like a cup of tea."],
      "010": ["Page ten, slowly. What time is it?", "It is half past nine."],
    },
  },
  {
    serial: "KIVTEST000002",
    letter: "A",
    voice: "ja",
    speed: 120,
    pages: {
      "001": ["あ、い、う、え、お。", "あめ。いぬ。うみ。"],
      "002": ["か、き、く、け、こ。"],
      "003": ["おばさん。おばあさん。", "きて。きって。"],
    },
  },
  {
    serial: "KIVTEST000003",
    letter: "A",
    voice: "ko",
    speed: 120,
    pages: {
      "001": ["음악을 들어요.", "책이 있어요."],
      "002": ["한국어를 배워요."],
      "003": ["국물이 맛있어요."],
    },
  },
  {
    serial: "KIVTEST000004",
    letter: "A",
    voice: "en-us",
    speed: 130,
    pages: {
      "001": ["Check it out.", "Turn it off.", "Pick it up."],
      "002": ["An apple, an orange and an egg."],
    },
  },
  {
    serial: "KIVTEST000006",
    letter: "A",
    voice: "es",
    speed: 130,
    pages: {
      "001": ["Buenos días.", "¿Cuánto cuestan las manzanas?"],
      "002": ["Medio kilo de tomates, por favor."],
    },
  },
  {
    serial: "KIVTEST000009",
    letter: "A",
    voice: "ja",
    speed: 120,
    pages: {
      "001": ["いってきます。", "いってらっしゃい。"],
      "002": ["ただいま。", "おかえりなさい。"],
    },
  },
];

const versionOf = ({ letter }: Album) => `A${letter}A`;

/** The folder in the zip, and the zip's own name. */
export const nameOf = ({ serial, letter }: Album) => `${serial}-${letter}`;

const twoDigits = (track: number) => String(track).padStart(2, "0");

/** The file of each track in the album's folder, and what is heard in it. */
export const tracksOf = (album: Album) =>
  Object.entries(album.pages).flatMap(([page, texts]) =>
    texts.map((text, index) => ({
      file: `${album.serial}+${versionOf(album)}+${page}+${twoDigits(index + 1)}.mp3`,
      text,
    })),
  );

/** What the code on a page of a printed book says. The version names its album, or its videos. */
export const pageCode = (serial: string, version: string, page: string) =>
  `https://shop.example.org/books/download_app#page${serial}+${version}+${page}+1`;

export const codeOf = (album: Album, page: string) =>
  pageCode(album.serial, versionOf(album), page);
