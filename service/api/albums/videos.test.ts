/*
 * Tests both video routes against a running service: which video a printed code leads to, and how
 * a book's videos are grouped by page.
 */
import { aService, type TestService } from "../../testing";

let service: TestService;
beforeAll(async () => {
  service = await aService();
});
afterAll(() => service.close());

type Video = { UID: string; url: string };

// A page without a video still answers 200, with null and so no UID; a book without any videos
// answers 499.
test.each([
  ["KIVTEST000001+AAZ+012+1", 200, "KIVTEST000001-AAZ-012-1"],
  ["KIVTEST000001+ABZ+001+1", 200, "KIVTEST000001-ABZ-001-1"],
  ["KIVTEST000001+ABZ+012+1", 200, undefined],
  ["KIVTEST000003+AAZ+001+1", 499, undefined],
])("the code %s", async (name, status, uid) => {
  const body = { name, member_uid: null };
  const answer = await service.ask<Video | null>("/video/getVideo", body);
  expect([answer.status, answer.results?.UID]).toEqual([status, uid]);
});

test.each([
  ["", "KIVTEST000001-AAZ-012-1"],
  ["KIVTEST000001+AAZ+013+1", "KIVTEST000001-AAZ-013-1"],
])("a book's videos, from %j on", async (name, uid) => {
  const serialNumber = "KIVTEST000001";
  const { results } = await service.ask<{ trackA: object; currentVideo: Video }>(
    "/video/getVideoList",
    { serialNumber, name },
  );
  // Arrays must match in length here, so page 012 has exactly two videos and page 013 one.
  expect(results).toMatchObject({
    pageArrayA: ["012", "013"],
    pageArrayB: ["001"],
    trackA: { "012": [{}, {}], "013": [{}] },
    UID: uid,
  });
  const { pathname } = new URL(results.currentVideo.url);
  expect((await service.send(pathname)).headers.get("Content-Type")).toBe("video/mp4");
});
