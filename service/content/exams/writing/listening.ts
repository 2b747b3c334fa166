/*
 * Turns written listening questions into the items of the app, with a builder for each form of
 * question. A builder takes off the fields that only it needs, then lets `judgedBy` supply the
 * code, answer and tested skill, and `explain` the explanation. The spoken lines go through
 * `recorded`, which returns them together with an audio address named from those same lines, so
 * the two cannot be set apart by hand.
 */
import type { Item } from "../types";
import {
  codeOf,
  explain,
  judgedBy,
  textsOf,
  withChinesePoster,
  type Answered,
} from "./explaining";
import { files } from "./files";
import { chineseScript, script } from "./html";
import { languageOf, type Speaker, type Spoken } from "../../recording/spoken";
import { recorded, speechOf, spokenOptions, type Line } from "./speech";

/** Stands before the questions of a part, and is read aloud. */
export const spokenIntroduction = (part: string, article: string): Item => ({
  type: "Part",
  code: part,
  part,
  category: "listening",
  period: 2,
  article,
  ...recorded([["narrator", article.replaceAll("|", "")]]),
});

/**
 * The narrator speaks the first text, which also appears in the explanation; the translation is
 * only shown there.
 */
type Asked = [question: string, chinese: string];

/**
 * `voice` reads the options, and the narrator speaks before it. Without a `question` the narrator
 * says just "Number 1.", as `trim` removes the space left at the end. The item has no printed
 * `options`: outside the explanation they exist only as speech.
 */
type PictureQuestion = Answered & { picture: string; voice: Speaker; question?: Asked };

/** Four statements are heard; one is true of the picture, or answers what is asked about it. */
export const pictureQuestions = (part: string, questions: PictureQuestion[]): Item[] =>
  questions.map(({ picture, voice, question, ...answered }) => ({
    type: "1",
    ...judgedBy(answered),
    part,
    category: "listening",
    period: 8,
    image_url: files.picture(picture),
    ...recorded([
      ["narrator", `Number ${answered.code}. ${question?.[0] ?? ""}`.trim()],
      ...spokenOptions(voice, textsOf(answered)),
    ]),
    analyze: explain(answered, question),
  }));

/**
 * `asked` is spoken first by its own speaker, then `voice` reads the answers, which may be another
 * person.
 */
type Response = Answered & { asked: Line; voice: Speaker };

/**
 * Takes the item type first and returns the builder for it. The number of answers is not checked
 * here: it follows from the options written, and three of them are counted (A) to (C) in English.
 */
const responses =
  (type: "2" | "13") =>
  (part: string, questions: Response[]): Item[] =>
    questions.map(({ asked: [who, text, chinese], voice, ...question }) => ({
      type,
      ...judgedBy(question),
      part,
      category: "listening",
      ...recorded([[who, text], ...spokenOptions(voice, textsOf(question))]),
      analyze: explain(question, [text, chinese]),
    }));

/** Somebody says something, and three answers are heard. */
export const threeResponses = responses("2");
export const fourResponses = responses("13");

/**
 * One recording and the questions that belong to it. `questions` must not be empty, since `codeOf`
 * reads the first and the last: 32 to 34 give the page the code "32-34".
 */
type RecordingSet = {
  /**
   * Left out, both the picture and its Chinese version stay undefined.
   */
  poster?: string;
  lines: Line[];
  questions: (Answered & { question: string; chinese: string })[];
};

/**
 * The page plays the whole recording, and each question has a second, short one in which the
 * narrator asks it. Options are printed and not read aloud. The script and its translation belong
 * to the page's explanation, so those of the questions need not repeat them.
 */
const recordingSets =
  (type: "3" | "4") =>
  (part: string, sets: RecordingSet[]): Item[] =>
    sets.map(({ poster, lines, questions }) => ({
      type,
      code: codeOf(questions),
      part,
      category: "listening",
      image_url: poster && files.picture(poster),
      ...recorded(speechOf(lines)),
      content: questions.map(({ question, chinese, ...answered }) => ({
        ...judgedBy(answered),
        options: textsOf(answered),
        ...recorded(questionSpeech(answered.code, question)),
        analyze: explain(answered, [question, chinese]),
      })),
      analyze: {
        question: script(lines),
        chinese_translation: {
          content: chineseScript(lines),
          image: poster && files.chinesePoster(poster),
        },
      },
    }));

/** One recording with several questions. */
export const conversations = recordingSets("3");
export const talks = recordingSets("4");

/**
 * Only an English question is announced by number, as in "Number 32. What does the man want?"; in
 * the other languages the narrator reads the question alone.
 */
const questionSpeech = (code: string, question: string): Spoken => [
  ["narrator", languageOf(question) === "en" ? `Number ${code}. ${question}` : question],
];

/** The narrator asks the question, where there is one, after the others have spoken. */
type Dialogue = Answered & { lines: Line[]; question?: Asked };

/**
 * `speechOf` drops the translations, so that only the original text is spoken. A dialogue without
 * a question adds nothing after its lines.
 */
const dialogueSpeech = ({ lines, question }: Dialogue): Spoken => [
  ...speechOf(lines),
  ...(question ? ([["narrator", question[0]]] satisfies Spoken) : []),
];

/**
 * Adds the script to the usual explanation, since here it belongs to a single question. Where
 * nothing is asked, the question and its translation stay undefined.
 */
const explainDialogue = (dialogue: Dialogue) => ({
  ...explain(dialogue, dialogue.question),
  article: script(dialogue.lines),
  chinese_translation_article: chineseScript(dialogue.lines),
});

/** The options are printed. */
export const dialogues = (part: string, questions: Dialogue[]): Item[] =>
  questions.map((question) => ({
    type: "9",
    ...judgedBy(question),
    part,
    category: "listening",
    options: textsOf(question),
    ...recorded(dialogueSpeech(question)),
    analyze: explainDialogue(question),
  }));

/** The options are four numbered pictures in one, or heard, where they have a voice. */
export const pictureDialogues = (
  part: string,
  questions: (Dialogue & { picture: string; voice?: Speaker })[],
): Item[] =>
  questions.map(({ picture, voice, ...question }) => ({
    type: "10",
    ...judgedBy(question),
    part,
    category: "listening",
    image_url: files.picture(picture),
    ...recorded([
      ...dialogueSpeech(question),
      ...(voice ? spokenOptions(voice, textsOf(question)) : []),
    ]),
    analyze: explainDialogue(question),
  }));

/** A poster to look at while listening; the options are printed. */
export const posterDialogues = (
  part: string,
  questions: (Dialogue & { poster: string })[],
): Item[] =>
  questions.map(({ poster, ...question }) => ({
    type: "12",
    ...judgedBy(question),
    part,
    category: "listening",
    image_url: files.picture(poster),
    options: textsOf(question),
    article: script(question.lines),
    ...recorded(dialogueSpeech(question)),
    analyze: withChinesePoster(
      explain(question, question.question),
      poster,
      chineseScript(question.lines),
    ),
  }));
