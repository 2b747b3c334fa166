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

test.each([
  ["without data", { status: 200, results: {} }, { adList2: [] }],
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
