import { held } from "../../test/fakeFiles";
import { removeLeftTakes } from "./takes";

jest.mock("@/platform/files", () => jest.requireActual("../../test/fakeFiles"));

test.each([
  ["a recording", "cat.mp4", "stays"],
  ["a recording's successor beside it", "cat.new.mp4", "goes"],
  ["a successor that is the only copy", "dog.new.mp4", "stays"],
  ["a part of a successor", "dog.new.mp4.3.part", "goes"],
  ["a take", "tempRecordFile_7.mp4", "goes"],
])("when the app starts, %s (%s) %s", async (_, name, fate) => {
  const folder = "/today/recorder_voice_42";
  held.set(`${folder}/cat.mp4`, "meow").set(`${folder}/${name}`, "sound");
  await removeLeftTakes();
  expect(held.has(`${folder}/${name}`)).toBe(fate === "stays");
});
