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
  ["without data", { status: 200, results: {} }],
  ["that refuses", { status: 499, results: null }],
])("an answer %s leaves a page that can be drawn", async (_name, answer) => {
  jest.spyOn(global, "fetch").mockResolvedValue(Response.json(answer));
  const { store, slice, until } = openStore();
  const response = { key: "", status: "ready" as const, data: { adList2: [] } };
  store.dispatch(actions.updateState({ response }));
  store.dispatch(actions.fetchData({ lang: "zh_tw" }));
  expect(slice().response.status).toBe("loading");

  await until((slice) => slice.response.status !== "loading");
  expect(slice().response).toEqual({ ...response, status: "failed" });
});
