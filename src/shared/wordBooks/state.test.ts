import { LearningRecord } from "@/data/LearningRecord";
import ShareDataService from "@/data/ShareDataService";
import { openGuestContext, switchToMember } from "@/data/userContext";
import { actions as user } from "@/kit/slices/user";
import { actions, reducer, saga } from "./state";
import { sliceStore } from "../../../test/sliceStore";

jest.mock("@/data/contentDatabase");
jest.mock("@/platform/log");

function openStore() {
  const { store, slice } = sliceStore("wordBook", { reducer, saga });
  /** Resolves once the slice is as wanted. */
  const until = (isReady: (slice: ReturnType<typeof reducer>) => boolean) =>
    new Promise<void>((done) => {
      const look = () => isReady(slice()) && done();
      store.subscribe(look);
      look();
    });
  return { store, slice, until };
}

test("a learner's books and records are not the next one's to see", async () => {
  await openGuestContext();
  await ShareDataService.appdb?.executeSql(
    "INSERT INTO books (code, area, slogan, language_name) VALUES ('W1', 'word', 'Words', '西文')",
  );
  await ShareDataService.userdb?.executeSql(
    "INSERT INTO word_levels (book_code, level_code) VALUES ('W1', '1')",
  );
  await LearningRecord.add({
    area: "word",
    book_code: "W1",
    book_name: "Words",
    volume: "",
    page_number: "",
    track_number: "",
    level_code: "1",
    level_name: "One",
    type: "word",
  });
  const { store, until } = openStore();
  store.dispatch(actions.fetchMyCloudBooks());
  store.dispatch(actions.fetchLearnRecords());
  await until((slice) => slice.wordBookMyCloud.length + slice.learnRecords.length === 2);

  await switchToMember("42", "token");
  store.dispatch(user.userLoaded({ userID: "42" }));
  await until((slice) => slice.wordBookMyCloud.length + slice.learnRecords.length === 0);
});

test.each([
  ["without data", { status: 200, results: {} }, {}],
  ["that refuses", { status: 499, results: null }, { adList2: [] }],
])("an answer %s leaves a page that can be drawn", async (_name, answer, response) => {
  jest.spyOn(global, "fetch").mockResolvedValue(Response.json(answer));
  const { store, slice, until } = openStore();
  store.dispatch(actions.updateState({ response: { adList2: [] } }));
  store.dispatch(actions.fetchData({ lang: "zh_tw" }));
  expect(slice().isLoading).toBe(true);

  await until((slice) => !slice.isLoading);
  expect(slice().response).toEqual(response);
});
