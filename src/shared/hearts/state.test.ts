import type { ProductCategory } from "@/data/catalogue";
import { current } from "@/data/current";
import { openGuestContext } from "@/data/userContext";
import type { DecoratedWord } from "@/data/words/DecoratedWord";
import { WordRecord } from "@/data/words/WordRecord";
import type { FavoriteType } from "./Favorite";
import { favoriteSections } from "./sections";
import { actions, reducer, saga } from "./state";
import { waitFor } from "../../../test/waitFor";
import { sliceStore } from "../../../test/sliceStore";

jest.mock("@/data/contentDatabase");
jest.mock("@/platform/log");

function openStore() {
  const { store, slice } = sliceStore("favorite", { reducer, saga });
  /** Resolves at the next change of a field. */
  const changed = (field: keyof ReturnType<typeof slice>) =>
    new Promise<void>((done) => {
      const before = slice()[field];
      const stop = store.subscribe(() => {
        if (slice()[field] === before) return;
        stop();
        done();
      });
    });
  const like = async (code: string, type: FavoriteType, fav = true, whole = false) => {
    store.dispatch(actions.updateFavorite(code, type, fav, whole));
    await changed("favorites");
    return Object.keys(slice().favorites);
  };
  return { store, slice, changed, like };
}

beforeEach(async () => {
  await openGuestContext();
  await current.userdb?.executeSql("DELETE FROM books_favorite");
  await current.appdb?.executeSql("DELETE FROM books");
  await current.appdb?.executeSql(
    `INSERT INTO books (code, area, slogan, image_url, voice, voice_img_url, video) VALUES
     ('W1', 'word', 'Words', 'a.jpg|b.jpg', 0, NULL, 0), ('K1', 'kiv', 'Both', NULL, 1, 'v.jpg', 1),
     ('K2', 'kiv', 'Sound', NULL, 1, NULL, 0), ('K3', 'kiv', 'None', NULL, 0, NULL, 0)`,
  );
});

test("a mark is stored once, and goes again", async () => {
  const { like } = openStore();
  await like("W1", "word");
  expect(await like("W1", "word")).toEqual(["W1word"]);
  const rows = await current.userdb?.executeSql("SELECT * FROM books_favorite");
  expect(rows?.rows.length).toBe(1);
  expect(await like("W1", "word", false)).toEqual([]);
});

test.each([
  ["K1", ["K1voice", "K1video"]],
  ["K2", ["K2voice"]],
  ["K3", []],
])("a whole book (%s) is marked for what it has", async (code, marks) => {
  const { like } = openStore();
  expect(await like(code, "voice", true, true)).toEqual(marks);
  await like(code, "conversation");
  expect(await like(code, "voice", false, true)).toEqual([]);
});

const shelved = ([{ data }]: ProductCategory[]) =>
  data.flatMap(({ key, data: shelves }) =>
    shelves.flatMap(({ type, list }) =>
      list.map(({ id, imageUrl }) => [key, type, id, imageUrl]),
    ),
  );

test("marked books stand by area and by what is marked, the newest first", async () => {
  const { store, slice, like } = openStore();
  await like("K2", "voice");
  await like("K1", "voice", true, true);
  await like("K1", "conversation");
  await like("W1", "word");
  await like("GONE", "word");

  store.dispatch(actions.fetchSections());
  await waitFor(() => expect(slice().sections.status).toBe("ready"));
  expect(shelved(slice().sections.data!)).toEqual([
    ["word", "word", "W1", "a.jpg"],
    ["kiv", "voice", "K1", "v.jpg"],
    ["kiv", "voice", "K2", undefined],
    ["kiv", "video", "K1", undefined],
    ["conversation", "conversation", "K1", undefined],
  ]);
});

test("a failed query ends the loading state, and leaves what was there", async () => {
  const { store, slice } = openStore();
  const data = favoriteSections([]);
  const sections = { key: "", status: "ready" as const, data };
  store.dispatch(actions.updateState({ sections }));
  current.appdb = null;
  store.dispatch(actions.fetchSections());
  expect(slice().sections.status).toBe("loading");
  await waitFor(() =>
    expect(slice().sections).toEqual({ ...sections, status: "failed" }),
  );
});

test("a sentence is known by its text within its book", async () => {
  const { store, slice, changed } = openStore();
  const mark = async (section: string, fav: boolean) => {
    store.dispatch(
      actions.updateItemsFavorite(
        ...([
          "conversation",
          "sentence",
          "C1",
          "1",
          section,
          fav,
          "Hi!",
          "嗨！",
        ] as const),
      ),
    );
    await changed("itemsFavorites");
    return slice().itemsFavorites.C1conversation?.map((row) => row.contents_code);
  };
  expect(await mark("1-1", true)).toEqual(["1-1"]);
  expect(await mark("1-2", true)).toEqual(["1-1"]);
  expect(await mark("1-2", false)).toBeUndefined();
});

test("words show with the book that they are in, and not before they are read", async () => {
  const { store, slice } = openStore();
  const [first, second] = [
    [{ word_code: "1" }],
    [{ word_code: "2" }],
  ] as DecoratedWord[][];
  let answer = (_words: DecoratedWord[]) => {};
  jest
    .spyOn(WordRecord, "bookFavoriteWords")
    .mockResolvedValueOnce(first)
    .mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));

  store.dispatch(actions.fetchFavoriteBookWords("W1"));
  await waitFor(() => expect(slice().words).toMatchObject({ key: "W1", data: first }));
  store.dispatch(actions.fetchFavoriteBookWords("W2"));
  expect(slice().words).toEqual({ key: "W2", status: "loading", data: null });
  answer(second);
  await waitFor(() => expect(slice().words.data).toBe(second));
});
