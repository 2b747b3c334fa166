import { openGuestContext, switchToGuest, switchToMember } from "@/data/userContext";
import { actions as homepage } from "@/home/page/state";
import { actions as fcm } from "@/kit/slices/fcm";
import { actions as user } from "@/kit/slices/user";
import { trackQueue } from "@/platform/trackQueue";
import { actions as kiv } from "@/player/audio/state";
import { actions as favorite } from "@/shared/hearts/state";
import { actions as myCloud } from "@/shared/myCloud/state";
import { rootReducer, store } from "./store";
import { runService } from "../../test/service";
import { waitFor } from "../../test/waitFor";

jest.mock("@/data/contentDatabase");
jest.mock("@/platform/log");

const service = runService();
const { dispatch, getState } = store;

test("the next learner finds nothing of the one before, but what is the phone's", async () => {
  await openGuestContext();
  dispatch(user.fetchUserInfo());
  const parked = () => {};
  dispatch(fcm.setNotifyFunction(parked));
  const counts = { kivButtonFlag: true, popupAdAppearCounter: { "1": 2 } };
  dispatch(
    homepage.updateState({
      ...counts,
      response: { key: "", status: "ready" as const, data: {} },
    }),
  );
  dispatch(favorite.updateFavorite("W1", "word", true, false));
  await waitFor(() => expect(getState().favorite.favorites).toEqual({ W1word: 1 }));

  await switchToMember("42", "token");
  dispatch(user.fetchUserInfo());
  const fresh = rootReducer(undefined, { type: "start" });
  expect(getState()).toEqual({
    ...fresh,
    user: { userID: "42" },
    fcm: { ...fresh.fcm, func: parked },
    homepage: { ...fresh.homepage, ...counts },
  });

  await switchToGuest();
  dispatch(user.fetchUserInfo());
  dispatch(favorite.fetchFavorites());
  await waitFor(() => expect(getState().favorite.favorites).toEqual({ W1word: 1 }));
});

test("an answer that the learner before has waited for is dropped", async () => {
  const path = "/buy/getPurchaseCloudScreen/42";
  await service.next({
    path,
    status: 200,
    results: { data: [{ category: "", data: [] }] },
    delayMs: 200,
  });
  dispatch(myCloud.fetchData({ lang: "ja", memberUID: "42" }));
  await waitFor(async () => expect(await service.requests()).toHaveLength(1));

  dispatch(user.userLoaded({ userID: "43" }));
  await new Promise((passed) => setTimeout(passed, 300));
  expect(getState().myCloud.data).toBeNull();
});

test("a book plays on for the learner who opens the app again, and for nobody else", () => {
  const fallSilent = jest.spyOn(trackQueue, "clear");
  dispatch(user.userLoaded({ userID: "42" }));
  dispatch(kiv.updateState({ audioPlayerOpened: true }));
  fallSilent.mockClear();

  dispatch(user.userLoaded({ userID: "42" }));
  expect(getState().kiv.audioPlayerOpened).toBe(true);
  expect(fallSilent).not.toHaveBeenCalled();

  dispatch(user.userLoaded({ userID: "43" }));
  expect(getState().kiv.audioPlayerOpened).toBe(false);
  expect(fallSilent).toHaveBeenCalled();
});

test("only one listens to a book, however often the app is opened", () => {
  const stopListening = jest.fn();
  jest.spyOn(trackQueue, "listen").mockReturnValue(stopListening);
  dispatch(user.userLoaded({ userID: "42" }));
  expect(stopListening).not.toHaveBeenCalled();
  dispatch(user.userLoaded({ userID: "42" }));
  expect(stopListening).toHaveBeenCalledTimes(1);
});
