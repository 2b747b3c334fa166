/*
 * Draws every promotion in every banner shape while the module loads: 17 texts by 3 shapes give 51
 * pictures. One table holds what is said, the other where it goes, and the nested loops at the end
 * combine them and file the result in `promotionPictures` under shape and name. A new entry in
 * either table therefore yields pictures without further code, but its wording has to fit all
 * shapes.
 */
import { tones } from "./books";
import { drawing, figure, ground, writing, type Size, type Tone } from "./drawing";

type Promotion = {
  tone: Tone;
  /** In a language to learn: whoever reads it is already learning. */
  greeting: string;
  /** The same in sounds or in another language, smaller. */
  below: string;
  figure: string;
};

/**
 * The keys become the last part of a picture's name. Only `below` has its ampersand escaped on the
 * way into the SVG; a greeting is passed on as written.
 */
const promotions: { [name: string]: Promotion } = {
  journey: {
    tone: tones.sky,
    greeting: "Bon voyage !",
    below: "¡Buen viaje!　いってらっしゃい",
    figure: "airplane",
  },
  tea: {
    tone: tones.green,
    greeting: "a CUP of TEA",
    below: "da · DUM · da · DUM",
    figure: "teacup-without-handle",
  },
  kana: {
    tone: tones.orange,
    greeting: "あ い う え お",
    below: "a　i　u　e　o",
    figure: "wind-chime",
  },
  exam: {
    tone: tones.blue,
    greeting: "Ready? Set. Go!",
    below: "TOEIC　Listening & Reading",
    figure: "stopwatch",
  },
  cafe: {
    tone: tones.teal,
    greeting: "커피 한 잔 할래요?",
    below: "keopi han jan hallaeyo?",
    figure: "hot-beverage",
  },
  listening: {
    tone: tones.red,
    greeting: "Listen first.",
    below: "Écoute d'abord.　먼저 들어요.",
    figure: "headphone",
  },
  market: {
    tone: tones.orange,
    greeting: "¿Cuánto cuesta?",
    below: "la naranja · el limón · el pan",
    figure: "tangerine",
  },
  bakery: {
    tone: tones.violet,
    greeting: "Un croissant,",
    below: "s'il vous plaît !",
    figure: "croissant",
  },
  morning: {
    tone: tones.slate,
    greeting: "Guten Morgen!",
    below: "das Brot · die Butter · der Kaffee",
    figure: "pretzel",
  },
  pass: {
    tone: tones.rose,
    greeting: "合格おめでとう！",
    below: "ごうかく　おめでとう　JLPT N5",
    figure: "cherry-blossom",
  },
  cheer: {
    tone: tones.teal,
    greeting: "시험 잘 보세요!",
    below: "siheom jal boseyo!　TOPIK I",
    figure: "four-leaf-clover",
  },
  steps: {
    tone: tones.violet,
    greeting: "You can do it!",
    below: "Step by step.　GEPT",
    figure: "graduation-cap",
  },
  luck: {
    tone: tones.slate,
    greeting: "Viel Erfolg!",
    below: "der Test · die Frage · das Ergebnis",
    figure: "trophy",
  },
  hello: {
    tone: tones.blue,
    greeting: "How's it going?",
    below: "Pretty good, thanks. And you?",
    figure: "waving-hand",
  },
  weekend: {
    tone: tones.rose,
    greeting: "週末、ひまですか？",
    below: "しゅうまつ、ひまですか？　東京",
    figure: "tokyo-tower",
  },
  "small-talk": {
    tone: tones.violet,
    greeting: "One more thing…",
    below: "Excuse me.　Got a minute?",
    figure: "speech-balloon",
  },
  noodles: {
    tone: tones.brick,
    greeting: "Một tô phở!",
    below: "Cảm ơn · Xin chào · Ngon quá",
    figure: "steaming-bowl",
  },
};

type Shape = {
  size: Size;
  /**
   * Where the greeting starts and how large it is; the smaller line below is derived from these.
   */
  text: { x: number; y: number; size: number };
  figure: { x: number; y: number; size: number };
};

/**
 * Each figure ends inside its canvas: in `wide` 620 + 340 = 960 of 1032 across and 246 + 340 = 586
 * of 647 down.
 */
const shapes: { [name: string]: Shape } = {
  /** Alone, or with others below it. */
  wide: {
    size: { width: 1032, height: 647 },
    text: { x: 64, y: 150, size: 88 },
    figure: { x: 620, y: 246, size: 340 },
  },
  flat: {
    size: { width: 1029, height: 330 },
    text: { x: 56, y: 158, size: 72 },
    figure: { x: 764, y: 46, size: 220 },
  },
  /** The app writes into the upper third. */
  header: {
    size: { width: 1125, height: 528 },
    text: { x: 60, y: 352, size: 76 },
    figure: { x: 820, y: 248, size: 226 },
  },
};

/** What the catalogue draws attention to, in the shapes of its banners. */
export const promotionPictures: { [name: string]: string } = {};

for (const [shapeName, shape] of Object.entries(shapes)) {
  // `figure` stays on `shape`: taken out here, it would hide the imported function of that name,
  // which the inner loop calls.
  const { size, text } = shape;
  for (const [name, promotion] of Object.entries(promotions)) {
    // In `wide` the second line sits at 150 + 88 * 0.95 = 233.6 with a size of 40.48. `replace`
    // with a string changes the first ampersand only, enough while no `below` has two.
    promotionPictures[`promotions/${shapeName}/${name}`] = drawing(
      size,
      ground(size, promotion.tone),
      figure(promotion.figure, shape.figure.x, shape.figure.y, shape.figure.size),
      writing(text.x, text.y, [promotion.greeting], { size: text.size, weight: 900 }),
      writing(
        text.x,
        text.y + text.size * 0.95,
        [promotion.below.replace("&", "&amp;")],
        {
          size: text.size * 0.46,
          weight: 500,
          opacity: 0.9,
        },
      ),
    );
  }
}
