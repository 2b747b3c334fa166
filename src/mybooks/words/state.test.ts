import { MyWord, MyWordBook } from "@/data/ownBooks/myWords";
import { current } from "@/data/current";
import { openGuestContext } from "@/data/userContext";
import { showAlert } from "@/platform/alert";
import { processorTime } from "../../../test/processorTime";
import { sliceStore } from "../../../test/sliceStore";
import { waitFor } from "../../../test/waitFor";
import * as wordBooks from "../wordBooks/state";
import { actions, reducer, saga } from "./state";

jest.mock("@/data/contentDatabase");
jest.mock("@/platform/log");
jest.mock("@/platform/alert");

const run = (sql: string) => current.userdb!.executeSql(sql);
const aWord = (enTitle: string) => ({ enTitle, chTitle: "意思", type: "n." });
/** From now on the database refuses this, as a full or damaged one would. */
const refuse = (what: string) =>
  run(`CREATE TRIGGER refusal BEFORE ${what} BEGIN SELECT RAISE(ABORT, 'refused'); END`);

beforeEach(async () => {
  await openGuestContext();
  await run("DROP TRIGGER IF EXISTS refusal");
  await run("DELETE FROM my_words");
  await run("DELETE FROM my_words_books");
  await run(
    "INSERT INTO my_words_books (id, title, language) VALUES (1, 'Trip', '英文')",
  );
});

async function openBook() {
  const { store, slice } = sliceStore("myWord", { reducer, saga });
  const { dispatch } = store;
  const save = (word: Parameters<typeof actions.saveWord>[1]) =>
    new Promise<boolean>((done) => dispatch(actions.saveWord(1, word, done)));
  dispatch(actions.fetchMyWords(1));
  await waitFor(() => expect(slice().status).toBe("ready"));
  const words = () => slice().data!.items;
  const titles = () => words().map(({ enTitle }) => enTitle);
  return { dispatch, save, words, titles };
}

const [za, byTime, random] = [1, 2, 3];

test("the list stands in the order that the toolbar names, whatever happens to it", async () => {
  const { dispatch, save, words, titles } = await openBook();
  for (const title of ["bird", "Cat", "Bird", "apple"]) await save(aWord(title));
  expect(titles()).toEqual(["apple", "bird", "Bird", "Cat"]);

  dispatch(actions.sortBy(1, byTime));
  expect(titles()).toEqual(["bird", "Cat", "Bird", "apple"]);

  dispatch(actions.sortBy(1, za));
  dispatch(actions.deleteWord(1, words()[3].id));
  await waitFor(() => expect(titles()).toHaveLength(3));
  await save(aWord("dog"));
  expect(titles()).toEqual(["dog", "Cat", "bird", "Bird"]);

  await save({ ...words()[0], enTitle: "ant" });
  expect(titles()).toEqual(["Cat", "bird", "Bird", "ant"]);

  dispatch(actions.sortBy(1, random));
  const mixed = titles();
  await save(aWord("aunt"));
  expect(titles()).toEqual([...mixed, "aunt"]);

  dispatch(actions.fetchMyWords(1));
  await waitFor(() => expect(titles()[0]).toBe("ant"));
});

test("a refused save changes nothing that is shown, and the next try stores the word once", async () => {
  const { save, words, titles } = await openBook();
  await save({ ...aWord("bird"), memo: "old", enableField: ["memo"] });
  const [bird] = words();

  await refuse("UPDATE ON my_words");
  expect(await save({ ...bird, memo: "new" })).toBe(false);
  expect(showAlert).toHaveBeenLastCalledWith(
    expect.objectContaining({ title: "錯誤", message: "異常錯誤請聯繫客服" }),
  );
  expect(words()).toEqual([bird]);
  await run("DROP TRIGGER refusal");
  expect(await save({ ...bird, memo: "new" })).toBe(true);
  expect(await MyWord.all(1)).toEqual([{ ...bird, memo: "new" }]);

  await refuse("INSERT ON my_words");
  expect(await save(aWord("cat"))).toBe(false);
  await run("DROP TRIGGER refusal");
  expect(await save(aWord("cat"))).toBe(true);
  expect(titles()).toEqual(["bird", "cat"]);
  expect(await MyWord.all(1)).toHaveLength(2);
});

test("viewing a word writes only its mark", async () => {
  const { dispatch, save, words } = await openBook();
  await save(aWord("bird"));
  await run("UPDATE my_words SET memo = 'written elsewhere'");
  dispatch(actions.setViewed(1, words()[0].id));

  expect(words()[0].beViewed).toBe(1);
  await waitFor(async () =>
    expect(await MyWord.all(1)).toMatchObject([
      { beViewed: 1, memo: "written elsewhere" },
    ]),
  );
});

test("a book that can't be deleted is back with its words", async () => {
  await MyWord.add(1, aWord("bird"));
  const { store, slice } = sliceStore("myWordBook", wordBooks);
  const { dispatch } = store;
  const used = () => slice().data?.map((book) => book.used);
  dispatch(wordBooks.actions.fetchMyWordBooks());
  await waitFor(() => expect(used()).toEqual([1]));

  await refuse("DELETE ON my_words_books");
  dispatch(wordBooks.actions.deleteMyWordBook(1));
  expect(used()).toEqual([]);
  await waitFor(() => expect(used()).toEqual([1]));

  await run("DROP TRIGGER refusal");
  await MyWordBook.delete(1);
  expect(await MyWord.all(1)).toEqual([]);
});

test("3,000 full books are listed at once", async () => {
  await run(
    `WITH RECURSIVE numbers (n) AS (SELECT 2 UNION ALL SELECT n + 1 FROM numbers WHERE n < 3000)
     INSERT INTO my_words_books (id, title, language) SELECT n, 'Trip', '英文' FROM numbers`,
  );
  await run(
    `INSERT INTO my_words (book_id, enTitle, chTitle, type)
     SELECT book.id, 'bird', '鳥', 'n.' FROM my_words_books AS book, my_words_books AS word
     WHERE word.id <= 20`,
  );
  const time = await processorTime(async () => {
    const books = await MyWordBook.all();
    expect(books.filter(({ used }) => used === 20)).toHaveLength(3000);
  });
  expect(time).toBeLessThan(5000);
});
