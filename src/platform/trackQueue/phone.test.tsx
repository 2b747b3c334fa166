import { PlaybackNotificationManager } from "react-native-audio-api";
import { held, sounding } from "../../../test/expoAudio";
import { trackQueue } from ".";

jest.mock("expo-audio", () => jest.requireActual("../../../test/expoAudio"));
jest.mock("../log");
jest.mock("../files/native", () => ({ fileAt: (path: string) => ({ uri: path }) }));
jest.mock("react-native-audio-api", () => ({
  AudioManager: { disableSessionManagement() {} },
  PlaybackNotificationManager: {
    addEventListener() {},
    show: jest.fn(async () => {}),
    enableControl: jest.fn(async () => {}),
    hide: jest.fn(async () => {}),
  },
}));

const page = (path: string) => [{ id: path, path, title: path }];
afterEach(trackQueue.clear);

test("the next page takes the place of the one that sounds, and closing ends all", () => {
  trackQueue.load(page("first"));
  trackQueue.play();
  trackQueue.load(page("second"));
  expect(sounding()).toEqual([]);

  trackQueue.play();
  expect(sounding()).toEqual(["second"]);
  trackQueue.clear();
  expect(held.size).toBe(0);
});

test("a damaged track is passed over, whether the phone tells of it or not", () => {
  jest.useFakeTimers();
  const news: object[] = [];
  const stop = trackQueue.listen((report) => news.push(report));
  trackQueue.load([...page("first"), ...page("second"), ...page("third")]);
  trackQueue.play();
  const player = () => [...held][0];
  player().tell("playlistStatusUpdate", { error: { message: "Source error" } });
  expect(sounding()).toEqual(["second"]);

  player().isLoaded = false;
  jest.advanceTimersByTime(3000);
  expect(sounding()).toEqual(["third"]);
  player().isLoaded = false;
  jest.advanceTimersByTime(3000);
  expect(sounding()).toEqual([]);
  expect(news).toContainEqual({ kind: "ended" });
  stop();
  jest.useRealTimers();
});

test("the lock screen hears of a jump, not of each moment, and is closed last", async () => {
  const { show, enableControl, hide } = jest.mocked(PlaybackNotificationManager);
  show.mockClear();
  trackQueue.load(page("first"));
  const [player] = held;
  const report = (currentTime: number) =>
    player.tell("playlistStatusUpdate", { currentTime });
  report(0);
  report(30);
  report(30);
  trackQueue.clear();
  await new Promise((resolve) => setTimeout(resolve, 10));

  expect(show.mock.calls.map(([{ elapsedTime }]) => elapsedTime)).toEqual([0, 30]);
  const last = (calls: jest.Mock) => Math.max(...calls.mock.invocationCallOrder);
  expect(last(hide)).toBeGreaterThan(last(enableControl));
});
