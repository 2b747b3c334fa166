import { sliceStore } from "../../../test/sliceStore";
import { waitFor } from "../../../test/waitFor";
import { builtInHome } from "./builtInHome";
import * as conversationBook from "./state";

jest.mock("@/platform/log");

const { actions } = conversationBook;

test("the built-in home comes after a second, unless the service answers another request", async () => {
  const { store, slice } = sliceStore("conversationBook", conversationBook);
  const ask = () => store.dispatch(actions.fetchConversationHome({ lang: "zh_tw" }));
  const home = { newArrival: [] };
  const answer = jest.spyOn(globalThis, "fetch");
  answer.mockRejectedValue(new Error("offline"));

  const begin = Date.now();
  ask();
  await waitFor(() => expect(slice().conversationHome.data).toBe(builtInHome));
  expect(Date.now() - begin).toBeGreaterThan(990);

  ask();
  await waitFor(() => expect(answer).toHaveBeenCalledTimes(2));
  answer.mockResolvedValue(
    new Response(JSON.stringify({ status: 200, results: { data: home } })),
  );
  ask();
  await waitFor(() => expect(slice().conversationHome.data).toEqual(home));
  await new Promise((resolve) => setTimeout(resolve, 1100));
  expect(slice().conversationHome).toMatchObject({ status: "ready", data: home });
});
