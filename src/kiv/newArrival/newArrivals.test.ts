import { appdb } from "@/data/queries";
import { openGuestContext } from "@/data/userContext";
import { newArrivals } from "./newArrivals";

jest.mock("@/data/contentDatabase");
jest.mock("@/platform/log");

test("new arrivals stand as the editors placed them, with their tags", async () => {
  await openGuestContext();
  for (const rows of [
    "books (code, area) VALUES ('A', 'kiv'), ('B', 'kiv')",
    "book_to_tag (book_code, tag_code, tag_name) VALUES ('B', 't1', '聽力')",
    "kiv_home_page (area, position, book_code) VALUES ('voice_list', 2, 'A'), ('voice_list', 1, 'B')",
  ]) {
    await appdb().executeSql(`INSERT INTO ${rows}`);
  }
  const { audioBooks } = await newArrivals();
  expect(audioBooks).toMatchObject([
    { code: "B", tags: "聽力，" },
    { code: "A", tags: null },
  ]);
});
