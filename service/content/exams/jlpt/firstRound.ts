/*
 * Puts the Japanese round together from question lists kept in other modules. Its own content is
 * the instructions, each placed directly before the questions it explains.
 */
import type { Round } from "../types";
import { introduction } from "../writing/reading";
import { grammar } from "./first/grammar";
import { listening } from "./first/listening";
import { shortTexts } from "./first/shortTexts";
import { cloze, order, passage, posters } from "./first/texts";
import { inContext, kanjiReading, paraphrase, writing } from "./first/vocabulary";

/**
 * The order of this list carries meaning: an instruction belongs to what follows it, so a list
 * moved without its introduction would stand under the wrong instruction. In the Japanese, 《書-か》
 * pairs kanji with their reading, and the kana outside the marks, as in きますか, need none.
 */
export const firstRound: Round = {
  name: "第一回",
  items: [
    introduction(
      "言語知識もんだい1",
      "〔　　〕の《言葉-ことば》はひらがなでどう《書-か》きますか。《一-ひと》つ《選-えら》んでください。",
    ),
    ...kanjiReading,
    introduction(
      "言語知識もんだい2",
      "〔　　〕の《言葉-ことば》は《漢字-かんじ》でどう《書-か》きますか。《一-ひと》つ《選-えら》んでください。",
    ),
    ...writing,
    introduction(
      "言語知識もんだい3",
      "（　　）に《何-なに》を《入-い》れますか。《一-ひと》つ《選-えら》んでください。",
    ),
    ...inContext,
    introduction(
      "言語知識もんだい4",
      "〔　　〕の《文-ぶん》とだいたい《同-おな》じ《文-ぶん》を《一-ひと》つ《選-えら》んでください。",
    ),
    ...paraphrase,
    introduction(
      "讀解もんだい1",
      "（　　）に《何-なに》を《入-い》れますか。《一-ひと》つ《選-えら》んでください。",
    ),
    ...grammar,
    introduction(
      "讀解もんだい2",
      "★に《入-はい》るものを《一-ひと》つ《選-えら》んでください。",
    ),
    ...order,
    introduction(
      "讀解もんだい3",
      "《文章-ぶんしょう》の《意味-いみ》を《考-かんが》えて、【　】に《入-はい》るものを《選-えら》んでください。",
    ),
    ...cloze,
    introduction(
      "讀解もんだい4",
      "《文章-ぶんしょう》を《読-よ》んで、《質問-しつもん》に《答-こた》えてください。",
    ),
    ...shortTexts,
    ...passage,
    introduction(
      "讀解もんだい6",
      "《絵-え》を《見-み》て、《質問-しつもん》に《答-こた》えてください。",
    ),
    ...posters,
    ...listening,
  ],
};
