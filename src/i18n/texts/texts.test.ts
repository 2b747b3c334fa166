import { langTypes } from "../languages";
import type { LanguageName } from "../languages";
import { activateLanguage, formatText, translations } from "../translations";
import type { TextKey } from "./types";

const languages = Object.values(langTypes);

describe.each(languages)("%s", (language) => {
  beforeEach(() => activateLanguage(language));

  it("has a place for a value in the texts whose callers fill one in, and in no other", () => {
    const keys = Object.keys(translations) as TextKey[];
    expect(keys.filter((key) => translations[key].includes("{")).sort()).toEqual([
      "Homepage.Component.ProductCount",
      "Learn.LearnItem.Page",
      "Word.UnlockMain.VocabularyLearned",
      "Word.UnlockMain.VocabularyNeedReview",
    ]);
  });

  it("begins the sleep times with the number that the timer reads", () => {
    const times = (["Five", "Fifteen", "Thirty", "Sixty"] as const).map((name) =>
      parseInt(translations[`Member.SystemSetting.${name}Minutes`], 10),
    );
    expect(times).toEqual([5, 15, 30, 60]);
  });

  it("tells ending an exam apart from leaving it without a record", () => {
    expect(translations["Exam.Alert.Button.Leave"]).not.toBe(
      translations["Alert.Title.End"],
    );
  });

  it.each(["Word.Menu.", "Exam.Menu.", "Conversation.Menu."])(
    "tells the pages of %s apart by their labels",
    (area) => {
      const keys = Object.keys(translations) as TextKey[];
      const labels = keys
        .filter((key) => key.startsWith(area))
        .map((key) => translations[key]);
      expect(new Set(labels).size).toBe(labels.length);
    },
  );
});

it.each<[LanguageName, string, string, string]>([
  [langTypes.KO, "페이지12", "상품 12개", "완료 ：42.5%"],
  [langTypes.VI, "Trang 12", "12 mặt hàng", "Hoàn thiện: 42.5%"],
])("puts values into the texts of %s", async (language, page, products, progress) => {
  await activateLanguage(language);
  expect(formatText(translations["Learn.LearnItem.Page"], 12)).toBe(page);
  expect(formatText(translations["Homepage.Component.ProductCount"], 12)).toBe(products);
  expect(
    `${translations["Audio.Download.CompletedL"]}42.5%${translations["Audio.Download.CompletedR"]}`,
  ).toBe(progress);
});

it("keeps an empty text empty, and fills in only what a language lacks", async () => {
  await activateLanguage(langTypes.VI);
  expect(translations["Member.SystemSetting.Recommendation"]).toBe("");
  expect(translations["Conversation.BookType.Sentence"]).toBe("短句");
});
