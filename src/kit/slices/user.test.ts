import { store } from "@/app/store";
import { switchToGuest } from "@/data/userContext";
import { showAlert } from "@/platform/alert";
import { actions } from "./user";
import { runService, signInAsSample } from "../../../test/service";
import { waitFor } from "../../../test/waitFor";

jest.mock("@/platform/alert");
jest.mock("@/data/contentDatabase");
jest.mock("@/platform/log");

const service = runService();

test("the store knows the member, and after a logout none", async () => {
  const UID = await signInAsSample();
  store.dispatch(actions.fetchUserInfo());
  expect(store.getState().user.userID).toBe(UID);

  await switchToGuest();
  store.dispatch(actions.fetchUserInfo());
  expect(store.getState().user.userID).toBeNull();
});

test("a deletion that fails is told; pressed twice, an account is deleted once", async () => {
  await signInAsSample();
  const onDeleted = jest.fn();

  await service.next({ path: "/member/reset", status: 499 });
  store.dispatch(actions.deleteUser(onDeleted));
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1));
  expect(jest.mocked(showAlert).mock.calls[0][0].message).toMatch(/錯誤代碼499$/);
  expect(onDeleted).not.toHaveBeenCalled();

  await service.next({ path: "/member/reset", http: 500 });
  store.dispatch(actions.deleteUser(onDeleted));
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(2));
  expect(jest.mocked(showAlert).mock.calls[1][0].message).toMatch(/^連線失敗/);

  store.dispatch(actions.deleteUser(onDeleted));
  store.dispatch(actions.deleteUser(onDeleted));
  await waitFor(() => expect(onDeleted).toHaveBeenCalledTimes(1));
  expect(showAlert).toHaveBeenCalledTimes(2);
});
