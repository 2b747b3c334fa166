import { sliceStore } from "../../test/sliceStore";
import { waitFor } from "../../test/waitFor";
import { keyedSlice } from "./keyedSlice";

jest.mock("@/platform/log");

test("a page holds what it asked for last, also when that can't be loaded again", async () => {
  let answer = async (id: string): Promise<string | undefined> => `about ${id}`;
  const event = keyedSlice("themedActivity", ({ id }: { id: string }) => answer(id));
  const { store, slice } = sliceStore("themedActivity", event);
  const ask = (id: string) => store.dispatch(event.actions.fetchData({ id }));

  ask("1");
  await waitFor(() => expect(slice()).toMatchObject({ data: "about 1" }));
  ask("2");
  expect(slice()).toEqual({ key: "2", status: "loading", data: null });
  await waitFor(() => expect(slice()).toMatchObject({ data: "about 2" }));

  answer = async () => undefined;
  ask("2");
  await waitFor(() =>
    expect(slice()).toEqual({ key: "2", status: "failed", data: "about 2" }),
  );
});
