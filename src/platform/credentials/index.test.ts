import { readCredential, writeCredential } from "@/platform/credentials";
import { phone } from "../../../test/secureStore";

test("an app that an iPhone starts while it is locked reads what was stored", async () => {
  await writeCredential("@Token", "token");
  phone.isLocked = true;
  expect(await readCredential("@Token")).toBe("token");
});
