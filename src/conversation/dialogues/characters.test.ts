import { getCharacterInfo } from "./characters";

test("a dialogue's characters come in the order in which they speak", () => {
  const lines = [
    ["Ben", "blue"],
    ["", "gray"],
    ["Amy", "red"],
    ["Ben", "blue"],
    ["Amy", "green"],
  ].map(([character, color]) => ({
    character,
    color,
    sentence: "",
    translate: "",
    audio: "",
  }));
  expect(getCharacterInfo(lines)).toEqual([
    { name: "Ben", color: "blue" },
    { name: "Amy", color: "red" },
    { name: "Amy", color: "green" },
  ]);
});
