import { staysInside } from "./names";

test.each([
  ["App.db", true],
  ["音/課文 1.mp3", true],
  ["notes..txt", true],
  ["../evil.db", false],
  ["a/../../evil.db", false],
  ["a\\..\\..\\evil.db", false],
  ["/etc/hosts", false],
  ["\\\\server\\share", false],
  ["C:\\evil.db", false],
])("%s stays inside: %s", (name, stays) => {
  expect(staysInside(name)).toBe(stays);
});
