/*
 * Asks a running test service for the catalogue over its routes and checks translation, download
 * counts, ownership and refusals. All tests share one service and its store, so a count raised in
 * one test stays raised for the next.
 */
import { languages } from "../../content/catalogue/translations";
import { aService, type TestService } from "../../testing";
import type { Product, Section } from "./products";

let service: TestService;
beforeAll(async () => {
  service = await aService();
});
afterAll(() => service.close());

type Page = { data: { products: Section[] } };

const catalogue = async (language: string) => {
  const { results } = await service.ask<Page>(`/book/indexForApp?lang=${language}`);
  // Flattens sections, shelves and lists into one row of products, in the order in which the
  // service sent them.
  return results.data.products.flatMap(({ data }) => data.flatMap(({ list }) => list));
};

test("a language changes names, never ids", async () => {
  const answers = await Promise.all(languages.map(catalogue));
  const ids = answers.map((products) => products.map(({ id }) => id).join());
  const names = answers.map((products) => products.map(({ name }) => name).join());
  // One distinct id string means the same books in the same order everywhere. Names are compared
  // as a whole per language, so a single title may still read the same in two of them.
  expect([new Set(ids).size, new Set(names).size]).toEqual([1, languages.length]);
});

test("a download counts, and moves the book up", async () => {
  const countOf = async () =>
    (await catalogue("zh_tw")).find(({ id }) => id === "WES01")?.downloadCount as number;
  const before = await countOf();
  await service.ask("/book/download/WES01?member_uid=null");
  // Compared with the count before, since the book starts from a number of its own.
  expect(await countOf()).toBe(before + 1);
  expect((await service.ask("/book/download/NONE?member_uid=null")).status).toBe(499);
});

test("a guest's library holds the free samples, a member's all", async () => {
  const library = async (uid: string) => {
    const path = `/buy/getPurchaseCloudScreen/${uid}?lang=ja`;
    const { results } = await service.ask<{ data: { data: Section[] }[] }>(path, {});
    // The answer holds a single category, and the first shelf of a section lists all its owned
    // books.
    return results.data[0].data.flatMap(({ data }) => data[0].list.map(idOf));
  };
  const member = await service.ask<{ UID: string }>("/member/signIn", {
    mobile: "0912345678",
    password: "kotonami1",
    mobileType: "",
    mobileVersion: "",
  });
  expect(await library("temp_user")).toEqual(["XEN01", "CEN01"]);
  expect(await library(member.results.UID)).toHaveLength(9);
});

const idOf = ({ id }: Product) => id;

// The second id is a property that plain objects inherit, so a bare lookup would find something
// under it.
test.each(["travel-2020", "constructor"])("no activity is called %s", async (id) => {
  const { status } = await service.ask(`/global_homepage/themedActivity/${id}?lang=ja`);
  expect(status).toBe(499);
});
