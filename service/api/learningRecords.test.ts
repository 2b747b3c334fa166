import { aService } from "../testing";
import { taipeiMember } from "./members/samples";

const aRecord = (created_at: string, level_code: string, book_code = "WEN01") => ({
  id: 1,
  area: "word",
  book_code,
  book_name: "",
  created_at,
  type: "word",
  volume: "",
  page_number: "",
  track_number: "",
  level_code,
  level_name: "",
});

test("an upload changes the days it holds and keeps all others, also over a restart", async () => {
  const service = await aService();
  const upload = (member_uid: string, ...data: unknown[]) =>
    service.ask("/learning_record/create", { member_uid, data });
  const diary = async (member_uid: string) => {
    const { results } = await service.ask<{ data: ReturnType<typeof aRecord>[] }>(
      "/learning_record/index",
      { member_uid },
    );
    return results.data
      .filter((record) => record.created_at > "2030")
      .map((record) => `${record.created_at} ${record.book_code} ${record.level_code}`);
  };

  await upload(
    taipeiMember,
    aRecord("2030-03-05", "1"),
    aRecord("2030-03-04", "1"),
    aRecord("2030-03-05", "1", "WJA01"),
  );
  await upload(taipeiMember, aRecord("2030-03-05", "2"));
  await upload("temp_user", aRecord("2030-03-05", "2"));
  await service.restart();

  expect(await diary(taipeiMember)).toEqual([
    "2030-03-04 WEN01 1",
    "2030-03-05 WJA01 1",
    "2030-03-05 WEN01 2",
  ]);
  expect(await diary("temp_user")).toEqual([]);
  await service.close();
});
