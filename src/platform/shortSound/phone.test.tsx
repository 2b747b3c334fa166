import { held } from "../../../test/expoAudio";
import { loadSound } from ".";

jest.mock("expo-audio", () => jest.requireActual("../../../test/expoAudio"));

const load = () => loadSound("https://words.example/word.mp3", { onEnd() {} });

test("released word sounds leave no player behind", () => {
  for (let word = 0; word < 50; word++) {
    const sound = load();
    sound.play();
    sound.release();
  }
  expect(held.size).toBe(0);
});

test("a sound may be released while it goes back to its start", async () => {
  const sound = load();
  const [player] = held;
  player.tell("playbackStatusUpdate", { isLoaded: true, didJustFinish: true });
  sound.play();
  sound.release();
  // A refusal to move the released player that nobody catches ends the test run.
  await new Promise(process.nextTick);
  expect(held.size).toBe(0);
});
