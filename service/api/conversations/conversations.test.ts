/*
 * Walks through the conversation routes as the app would, from the kinds a book offers to its
 * chapters and their contents, and checks the exam, the pronunciation guides and the daily
 * sentence besides. One service serves all tests, and its clock only moves forward, so tests
 * placed after the daily one run ten days later.
 */
import { conversations } from "../../content/conversations/conversations";
import { aService, type TestService } from "../../testing";
import { taipeiMember } from "../members/samples";

let service: TestService;
beforeAll(async () => {
  service = await aService();
});
afterAll(() => service.close());

const data = async <Data>(path: string) =>
  (await service.ask<{ data: Data }>(path)).results.data;

type Chapter = { code: string; section: { code: string; title: string }[] };
/**
 * "spoken" is listed so that the test can check that it does not arrive.
 */
type Sentence = { sentence: string; audio: string; spoken?: unknown };

test("every section that a book offers can be opened", async () => {
  for (const { bookCode } of conversations) {
    const kinds = await data<string[]>(
      `/conversation/getConversationType?bookCode=${bookCode}`,
    );
    // Without this check a book that offers nothing would skip the loops below and pass.
    expect(kinds).not.toEqual([]);
    for (const kind of kinds) {
      const asked = `bookCode=${bookCode}&conversationType=${kind}`;
      const chapters = await data<Chapter[]>(`/conversation/getChapterData/?${asked}`);
      for (const { code, section } of chapters) {
        for (const { code: contents } of section) {
          const content = await data<Sentence[] | { conversationData: Sentence[] }>(
            `/conversation/getItemData?${asked}&chapterCode=${code}&contentsCode=${contents}`,
          );
          // A sentence section answers with a bare list, while a dialogue wraps its list together
          // with details of the whole scene.
          const sentences =
            "conversationData" in content ? content.conversationData : content;
          expect(sentences[0].audio).toMatch(/^http.*mp3$/);
          expect(sentences[0]).not.toHaveProperty("spoken");
        }
      }
    }
  }
});

test("a dialogue names the language that it is in", async () => {
  const dialogue = await data(
    "/conversation/getItemData?bookCode=CEN01&chapterCode=01&contentsCode=08&conversationType=conversation",
  );
  expect(dialogue).toMatchObject({ mainCharacter: "Mia", language: "英文" });
});

test("the words of a sentence exam give no place away", async () => {
  const exam = await data<{ words: { word: string }[] }[]>(
    "/conversation/conversationTest?bookCode=CEN01&contentsCode=02",
  );
  const written = exam.map(({ words }) => words.map(({ word }) => word).join(" "));
  // Commas and full stops are gone and openings are in lower case, so neither hints at where a
  // word belongs. "I" and the names keep their capitals, which they have in any place.
  expect(written.slice(0, 3)).toEqual([
    "I don't think we've met I'm Mia",
    "nice to meet you Tom",
    "sorry could you say your name again",
  ]);
});

test("the pronunciation guides have the sheets of three languages", async () => {
  type Guide = { language: string; sections: { sheet: string; videoUrl: string }[] };
  const guides = await data<Guide[]>("/pronunciation");
  // One inner list per guide, so both the order of the guides and that of their sheets are fixed
  // here.
  expect(guides.map(({ sections }) => sections.map(({ sheet }) => sheet))).toEqual([
    ["母音", "子音"],
    ["清音", "濁音", "拗音"],
    ["字母"],
  ]);
  expect(guides[0].sections[0].videoUrl).toMatch(/mp4$/);
});

// In turn: a code that is no conversation book, a kind that is merely an inherited property name,
// a section that the chapter lacks, and a dialogue that is not there under these codes.
test.each([
  "getConversationType?bookCode=WEN01",
  "getChapterData/?bookCode=CEN01&conversationType=constructor",
  "getItemData?bookCode=CEN01&chapterCode=01&contentsCode=99&conversationType=sentence",
  "getItemData?bookCode=CEN02&chapterCode=01&contentsCode=01&conversationType=conversation",
])("%s finds nothing", async (path) => {
  expect((await service.ask(`/conversation/${path}`)).status).toBe(499);
});

test("each day brings another sentence", async () => {
  const said = new Set<string>();
  for (let day = 0; day < 10; day++) {
    const { daily } = await data<{ daily: { conversation: { conversation: string } } }>(
      "/conversationHomepage?lang=ko",
    );
    said.add(daily.conversation.conversation);
    // The step is in minutes, 24 * 60 = 1440, which makes one day.
    service.later(24 * 60);
  }
  // A set drops repeats, so ten entries prove that ten days in a row had ten different sentences.
  expect(said.size).toBe(10);
});

test("the sample diary leads to sections that exist", async () => {
  type Record = { area: string; type: string; book_code: string; level_code: string };
  const { results } = await service.ask<{ data: Record[] }>("/learning_record/index", {
    member_uid: taipeiMember,
  });
  const places = results.data.filter(({ area }) => area === "conversation");
  // A fixed count keeps the loop from passing on an empty diary.
  expect(places).toHaveLength(2);
  for (const { type, book_code, level_code } of places) {
    // The level code joins chapter and section with spaced bars: "01 | 02" splits into "01" and
    // "02".
    const [chapter, contents] = level_code.split(" | ");
    const { status } = await service.ask(
      `/conversation/getItemData?bookCode=${book_code}&chapterCode=${chapter}&contentsCode=${contents}&conversationType=${type}`,
    );
    // Book and level stand on both sides so that a failure shows which diary entry led nowhere.
    expect([book_code, level_code, status]).toEqual([book_code, level_code, 200]);
  }
});
