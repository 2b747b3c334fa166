import { openableAddress } from "./schemes";

test.each([
  ["https://shop.example.org/書?a=1", true],
  ["HTTP://example.org", true],
  ["mailto:help@example.org", true],
  ["tel:+886212345678", true],
  ["market://details?id=org.example", true],
  ["itms-apps://itunes.apple.com/app/id1", true],
  ["javascript:alert(1)", false],
  [" java\nscript:alert(1)", false],
  ["data:text/html,x", false],
  ["file:///etc/hosts", false],
  ["intent://example.org#Intent;end", false],
  ["example.org", false],
  ["", false],
])("%j opens: %s", (address, opens) => {
  expect(openableAddress(address) !== null).toBe(opens);
});
