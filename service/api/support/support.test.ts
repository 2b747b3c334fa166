import { aService, type TestService } from "../../testing";
import { taipeiMember } from "../members/samples";

let service: TestService;
beforeEach(async () => {
  service = await aService();
});
afterEach(() => service.close());

type Ticket = { id: number; mainID: number; title: string; report: string | null };
type Sent = { id: number; questionsTime: number };

const tickets = async (memberUID = taipeiMember) =>
  (await service.ask<Ticket[]>("/member/qa/querySupportMember", { memberUID })).results;

const aTicket = (changes = {}) => ({
  memberUID: taipeiMember,
  title: "其他",
  questions: "聲音",
  ...changes,
});
const send = (fields: object) =>
  service.submit<Sent>("/member/qa/sendSupportTicket", fields);

const png = (size = 100) => {
  const bytes = new Uint8Array(size);
  bytes.set([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]);
  return new File([bytes], "screen.png", { type: "image/png" });
};
const upload = (files: File[], memberUID = taipeiMember) =>
  service.submit<string[]>("/member/qa/sendSupportUpload", {
    memberUID,
    mainID: "0",
    "files[]": files,
  });

test("a question is answered, asked on, and closed", async () => {
  const first = await send(aTicket());
  expect(first.status).toBe(200);
  const reply = await send(aTicket({ mainID: String(first.results.id) }));
  expect(reply.results.id).toBeGreaterThan(first.results.id);
  await service.control(`/ticket/${reply.results.id}`, { report: "<p>好的</p>" });

  const { id } = first.results;
  expect(await service.submit("/member/qa/sendSupportClose", { id })).toMatchObject({
    status: 200,
  });
  expect((await tickets()).slice(-2)).toMatchObject([
    { id, mainID: 0, isDone: 1, isReport: 0, report: null, imagesURL: null },
    { id: reply.results.id, mainID: id, isReport: 1, report: "<p>好的</p>" },
  ]);
});

test("nobody writes as a stranger, or into a stranger's thread", async () => {
  const { UID } = (
    await service.ask<{ UID: string }>("/member/signIn", {
      mobile: "learner@example.org",
      password: "kotonami2",
    })
  ).results;
  const [{ id }] = await tickets();
  for (const refused of [
    { memberUID: "temp_user" },
    { memberUID: UID, mainID: String(id) },
    { imagesURL: "https://example.org/tracker.png" },
  ]) {
    expect((await send(aTicket(refused))).status).toBe(499);
  }
  const photos = (await upload([png()])).results;
  const borrowed = aTicket({ memberUID: UID, imagesURL: photos[0] });
  expect((await send(borrowed)).status).toBe(499);
  expect(await tickets(UID)).toEqual([]);
});

test("three large photos arrive with a message, and go with the account", async () => {
  const { status, results } = await upload([png(9_000_000), png(9_000_000), png()]);
  expect({ status, photos: results.length }).toEqual({ status: 200, photos: 3 });
  expect((await send(aTicket({ imagesURL: results.join("|") }))).status).toBe(200);

  const photo = () => service.send(new URL(results[0]).pathname);
  expect((await photo()).headers.get("Content-Type")).toBe("image/png");
  const { token } = (
    await service.ask<{ token: string }>("/member/signIn", {
      mobile: "0912345678",
      password: "kotonami1",
    })
  ).results;
  await service.ask("/member/reset", { UID: taipeiMember }, token);
  expect((await photo()).status).toBe(404);
});

test.each([
  ["four photos", [png(), png(), png(), png()]],
  ["a photo above 10 MB", [png(10_000_001)]],
  ["anything but a picture", [new File(["<svg>"], "a.png", { type: "image/png" })]],
])("%s: refused", async (_what, files) => {
  expect((await upload(files)).status).toBe(499);
});
