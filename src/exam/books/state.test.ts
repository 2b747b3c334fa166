import { store } from "@/app/store";
import { openGuestContext } from "@/data/userContext";
import { actions as user } from "@/kit/slices/user";
import { runService, signInAsSample } from "../../../test/service";
import { waitFor } from "../../../test/waitFor";
import { actions } from "./state";

jest.mock("@/data/contentDatabase");
jest.mock("@/platform/log");

const service = runService();
const lang = "zh_tw";
const state = () => store.getState().examBook;
const chosen = () => [state().selectedExam.key, state().selectedRound];

/** The start page does this at each visit. */
async function visit() {
  store.dispatch(actions.fetchMyExamBooks({ lang }));
  await waitFor(() => expect(state().myExamBooks.status).toBe("ready"));
}

beforeEach(async () => {
  await openGuestContext();
  await signInAsSample();
  store.dispatch(user.fetchUserInfo());
  await visit();
});

test("a study record chooses its round once, and then leaves the learner alone", async () => {
  store.dispatch(actions.preselect({ code: "XEN01", chapter: "第二回" }));
  expect(chosen()).toEqual([null, ""]);
  await visit();
  await waitFor(() => expect(state().selectedExam.status).toBe("ready"));
  expect(chosen()).toEqual(["XEN01", "第二回"]);

  store.dispatch(actions.fetchBookChapters({ bookCode: "XJA01", lang }));
  expect(chosen()).toEqual(["XJA01", ""]);
  await visit();
  expect(chosen()).toEqual(["XJA01", ""]);
});

test("a record of a book that the learner doesn't own chooses nothing", async () => {
  store.dispatch(actions.fetchBookChapters({ bookCode: "XJA01", lang }));
  store.dispatch(actions.preselect({ code: "XXX01", chapter: "第一回" }));
  await visit();
  await waitFor(() => expect(state().bookParams).toBe(null));
  expect(chosen()).toEqual([null, ""]);
});

test("while a book's rounds are missing, those of the book before are not offered", async () => {
  store.dispatch(actions.fetchBookChapters({ bookCode: "XEN01", lang }));
  await waitFor(() => expect(state().selectedExam.data?.chapter).toHaveLength(2));

  await service.next({ path: "/buy_test_chapter/info/XJA01", http: 500 });
  store.dispatch(actions.fetchBookChapters({ bookCode: "XJA01", lang }));
  expect(state().selectedExam.data).toBe(null);
  await waitFor(() =>
    expect(state().selectedExam).toEqual({ key: "XJA01", status: "failed", data: null }),
  );
  store.dispatch(actions.fetchBookChapters({ bookCode: "XJA01", lang }));
  await waitFor(() => expect(state().selectedExam.data?.chapter).toHaveLength(1));
});
