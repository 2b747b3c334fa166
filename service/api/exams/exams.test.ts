/*
 * Checks the exam routes from owning an exam through its rounds to the scored answers, for a
 * member and for a guest. The service is shared, so reported rounds stay reported and the clock
 * stays ahead after the daily test. The tick test relies on the sample member starting with one
 * finished round.
 */
import { exams } from "../../content/exams/exams";
import { aService, type TestService } from "../../testing";
import { taipeiMember } from "../members/samples";

let service: TestService;
beforeAll(async () => {
  service = await aService();
});
afterAll(() => service.close());

type Book = { book_code: string; book_name: string };
type Rounds = Book & { chapter: { name: string; is_tested: boolean }[] };

const data = async <Data>(path: string) =>
  (await service.ask<{ data: Data }>(path)).results.data;
const owned = async (uid: string, language = "zh_tw") =>
  data<Book[]>(`/buy_test_chapter?member_uid=${uid}&lang=${language}`);
/**
 * Typed with null because a refused request brings no results, which is why ticked reads them with
 * "?.".
 */
const rounds = (code: string, uid: string) =>
  service.ask<{ data: Rounds } | null>(
    `/buy_test_chapter/info/${code}?member_uid=${uid}&lang=en_us`,
  );

test("a member takes every exam, a guest the free one", async () => {
  expect(await owned(taipeiMember)).toHaveLength(exams.length);
  expect((await owned("temp_user", "en_us")).map(({ book_name }) => book_name)).toEqual([
    "TOEIC mock test: listening and reading",
  ]);
  expect((await rounds("XEN01", "temp_user")).status).toBe(200);
  // The guest is refused an exam that exists but is not free with the same 499 as a member gets
  // for an unknown code.
  expect((await rounds("XJA01", "temp_user")).status).toBe(499);
  expect((await rounds("XXX", taipeiMember)).status).toBe(499);
});

test("a finished round is ticked for the member who took it", async () => {
  const report = (member_uid: string, chapter: string) =>
    service.ask("/members_exams_logs", { member_uid, book_code: "XEN01", chapter });
  const ticked = async (uid: string) =>
    (await rounds("XEN01", uid)).results?.data.chapter
      .filter(({ is_tested }) => is_tested)
      .map(({ name }) => name);

  expect(await ticked(taipeiMember)).toEqual(["第一回"]);
  // The second report of a round must not add another tick, and the last names a round that the
  // book lacks. The guest sends the same reports and still ends with no ticks.
  for (const uid of [taipeiMember, "temp_user"]) {
    await report(uid, "第二回");
    await report(uid, "第二回");
    await report(uid, "第九回");
  }
  expect(await ticked(taipeiMember)).toEqual(["第一回", "第二回"]);
  expect(await ticked("temp_user")).toEqual([]);
});

test("each day asks from another book, and its answer is one of the options", async () => {
  type Daily = {
    exam: { options: string[]; answer: string };
    product: { code: string };
  };
  const books = new Set<string>();
  // Ends once each exam has had its day. A book that came back early fails the check inside, so
  // the loop cannot run on.
  while (books.size < exams.length) {
    const { daily } = await data<{ daily: Daily }>("/examHomepage?lang=ja");
    // The letter gives the place in the options: "C" is at index 2. A letter outside the four
    // gives -1, where no option stands.
    expect(daily.exam.options["ABCD".indexOf(daily.exam.answer)]).toBeTruthy();
    expect(books).not.toContain(daily.product.code);
    books.add(daily.product.code);
    service.later(24 * 60);
  }
});

test("a round's questions come in order, and the service judges by its own key", async () => {
  const items = await data<{ code: string; position: number }[]>(
    "/exam/getExamItems/XEN01?chapter=第一回",
  );
  // Positions have to run 1, 2, 3 without gaps, in the order sent.
  expect(items.map(({ position }) => position)).toEqual(
    items.map((_, index) => index + 1),
  );
  expect((await service.ask("/exam/getExamItems/XEN01?chapter=第九回")).status).toBe(499);

  // Answer 101 claims to be correct and 102 was left open. The section named below still scores 0,
  // so the claim sent by the app earns nothing.
  const { results } = await service.ask<{ data: { score: unknown[] } }>(
    "/examAnswer/answers?lang=ja",
    {
      memberId: "temp_user",
      bookCode: "XEN01",
      chapter: "第一回",
      startTime: "2025-03-05 07:08:09.123",
      endTime: "2025-03-05 07:20:43.444",
      answers: { 101: { inputIndex: 0, correct: "correct" }, 102: null },
    },
  );
  expect(results.data.score).toContainEqual({ section: "リーディング", score: 0 });
});
