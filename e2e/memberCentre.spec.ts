/*
 * Walks through help, support tickets, settings and the deletion of an account. Most tests
 * register a fresh member directly with the service, sign the page in as that member and reload,
 * so that no earlier tickets or settings get in the way. The service is also used behind the app's
 * back to answer a ticket and to look at what remains of an account. Routes that hold back or
 * replace replies create the moments that are hard to meet by hand, such as a slow upload or a
 * refused request.
 */
import { expect, test } from "@playwright/test";
import type { Page } from "@playwright/test";
import { settings } from "../service/settings";
import { holdBack, openFromMenu, signInAs, start, waitForHome } from "./support";

/**
 * Pages left behind can keep buttons of the same name, so hidden ones are dropped and the last of
 * the visible ones is taken.
 */
const button = (page: Page, name: string) =>
  page.getByRole("button", { name, exact: true }).filter({ visible: true }).last();
const tab = (page: Page, name: string) => page.getByRole("tab", { name, exact: true });
const question = (page: Page) => page.getByRole("textbox", { name: "問題與建議" });

/** Asks the service from within the app's page, where it goes by its usual address. */
const ask = <Results>(page: Page, path: string, body: object): Promise<Results> =>
  page.evaluate(
    async ([address, sent, token]) => {
      // This function runs in the browser and cannot see variables of the test, so path, body and
      // token are handed over as one array.
      const answer = await fetch(`http://127.0.0.1:8787${address}`, {
        method: "POST",
        headers: { Authorization: `Bearer ${token}` },
        body: sent,
      });
      // Just the results are passed on, without a look at the status. A null stays null, which the
      // check on the deleted account relies on.
      return (await answer.json()).results;
    },
    [path, JSON.stringify(body), settings.apiBearerToken],
  );

/** Starts as somebody who has just registered, through a provider. */
async function startAsNewMember(page: Page): Promise<string> {
  await start(page);
  // The random part makes a new identity for each call, so registering does not meet a member from
  // an earlier run.
  const provider = { socialMode: "Google", socialID: `google-${Math.random()}` };
  // The provider's details are posted before the registration that uses the same pair.
  await ask(page, "/_test/provider", provider);
  const { UID, token } = await ask<{ UID: string; token: string }>(
    page,
    "/api/app/member/register",
    { ...provider, isSocialConnect: 1, password: " " },
  );
  await signInAs(page, UID, token);
  // The app starts again after the sign-in, so that it comes up as this member.
  await restart(page);
  return UID;
}

async function restart(page: Page) {
  // Waiting for the home page keeps the next step from pressing something while the app is still
  // loading.
  await page.reload();
  await waitForHome(page);
}

test("a guest finds an answer, is asked to sign in for more, and goes back home", async ({
  page,
}) => {
  await start(page);
  await button(page, "常見問題").click();
  await button(page, "聽不到單字的發音怎麼辦？").click();
  // The answer is shown in an iframe, which locators of the page itself do not reach into.
  await expect(page.frameLocator("iframe").getByText("媒體音量")).toBeVisible();
  await button(page, "返回").click();
  await button(page, "線上客服").click();
  await expect(page.getByRole("textbox").first()).toBeVisible();
  await button(page, "返回").click();
  await button(page, "返回").click();
  await waitForHome(page);
});

test("a question is sent once, answered, asked again and solved", async ({ page }) => {
  const UID = await startAsNewMember(page);
  // Collects the ticket requests from before the form is opened, so the double click on 送出 can be
  // shown to send one.
  const sent: string[] = [];
  page.on("request", (request) => {
    if (request.url().endsWith("/sendSupportTicket")) sent.push(request.url());
  });
  await openFromMenu(page, "會員專區", "客服中心", "聯絡客服");
  await page.getByRole("button", { name: "主旨" }).click();
  await page.getByRole("radio", { name: "其他" }).click();
  await page.getByRole("textbox", { name: "其他" }).fill("聲音");
  await button(page, "確認").click();
  await question(page).fill("播放器沒有聲音");
  await button(page, "送出").dblclick();
  await button(page, "確定").click();
  await expect(page.getByText("主旨：聲音")).toBeVisible();
  await expect(page.getByText("等待回覆")).toBeVisible();
  expect(sent).toHaveLength(1);
  await tab(page, "聯絡客服").click();
  // A question that was sent must not be left in the form, where it could be sent again.
  await expect(question(page)).toHaveValue("");

  // The member is new and has asked once, so the first entry is the ticket to be answered.
  const [{ id }] = await ask<{ id: number }[]>(
    page,
    "/api/app/member/qa/querySupportMember",
    { memberUID: UID },
  );
  const picture = "http://127.0.0.1:8787/storage/pictures/banners/wave.jpg";
  // Holds markup and a picture, so the reply has to be rendered as HTML and the picture has to be
  // given its own button.
  const report = `<p>請調大<b>音量</b>。</p><img src="${picture}">`;
  await ask(page, `/_test/ticket/${id}`, { report });
  await restart(page);
  await openFromMenu(page, "會員專區", "客服中心", "聯絡客服");
  await openFromMenu(page, "會員專區", "客服中心", "客服回覆");
  // The count of replies. It must be gone at the end, once the member has asked again.
  await expect(page.getByText("1", { exact: true })).toBeVisible();
  await button(page, "查看回覆").click();
  const reply = page.frameLocator("iframe");
  await expect(reply.getByText("音量")).toBeVisible();
  await reply.getByRole("button", { name: "放大圖片" }).click();
  // The button is pressed inside the iframe, but the enlarged picture belongs to the page around
  // it.
  await expect(page.getByRole("img", { name: "圖片" })).toBeVisible();
  await button(page, "關閉").click();

  await button(page, "還有問題").click();
  await question(page).fill("還是沒有");
  // The keyboard takes its room.
  await page.setViewportSize({ width: 390, height: 508 });
  // The height drops from 844 to 508, so 336 pixels are taken away and the send button must still
  // be within reach.
  await expect(button(page, "送出")).toBeInViewport();
  await page.setViewportSize({ width: 390, height: 844 });
  // Cancelling keeps the draft: the same text is expected when the form is opened again after the
  // failed closing.
  await button(page, "取消").click();

  // The reply arrives as an ordinary HTTP 200 with the failure in its JSON status, so the app has
  // to read the body to notice it.
  await page.route("**/sendSupportClose", (route) =>
    route.fulfill({ json: { status: 499, results: null } }),
  );
  await button(page, "已解決").click();
  await expect(page.getByText("送出失敗")).toBeVisible();
  await button(page, "確定").click();

  await button(page, "還有問題").click();
  await expect(question(page)).toHaveValue("還是沒有");
  await button(page, "送出").click();
  await button(page, "確定").click();
  await expect(page.getByText("還是沒有")).toBeVisible();
  // With the new question waiting for a reply, there is nothing to mark as solved.
  await expect(button(page, "已解決")).toHaveCount(0);
  await page.goBack();
  await expect(page.getByText("等待回覆")).toBeVisible();
  await expect(page.getByText("1", { exact: true })).toHaveCount(0);
});

test("a message goes out in its writer's name, however long its photos take", async ({
  page,
}) => {
  const UID = await startAsNewMember(page);
  await openFromMenu(page, "會員專區", "客服中心", "聯絡客服");
  await page.getByRole("button", { name: "主旨" }).click();
  await page.getByRole("radio", { name: "其他" }).click();
  await page.getByRole("textbox", { name: "其他" }).fill("圖片");
  await button(page, "確認").click();
  await question(page).fill("看不到圖片");
  // The wait begins before the click and is awaited after it; otherwise the event could pass
  // unnoticed.
  const chooser = page.waitForEvent("filechooser");
  await button(page, "選擇圖片").click();
  await (await chooser).setFiles("src/assets/icons/question_mark.png");

  // The upload hangs until letGo is called. Meanwhile the writer signs out and another member
  // signs in, so the ticket leaves the app while somebody else is using it.
  const letGo = await holdBack(page, "**/sendSupportUpload");
  await button(page, "送出").click();
  await button(page, "返回").click();
  await button(page, "我的帳號").click();
  await button(page, "登出").click();
  await button(page, "確定").click();
  await waitForHome(page);
  await button(page, "會員專區").click();
  await page.getByLabel("手機號碼／電子信箱").fill("0912345678");
  await page.getByLabel("密碼", { exact: true }).fill("kotonami1");
  await button(page, "登入").click();
  await waitForHome(page);

  // Listens before the upload is released, since the ticket may follow at once.
  const sent = page.waitForRequest("**/sendSupportTicket");
  letGo();
  // The ticket must carry the UID of the member who wrote it, not that of the one signed in now.
  expect((await sent).postData()).toContain(UID);
});

test("settings are kept, and a deleted account is gone", async ({ page }) => {
  const UID = await startAsNewMember(page);
  await openFromMenu(page, "會員專區", "系統設定");
  await button(page, "基本設定").click();
  await button(page, "30分鐘 >").click();
  await page.getByRole("radio", { name: "15分鐘" }).click();
  await button(page, "確認").click();
  await page.getByRole("switch", { name: "允許通知" }).click();
  // Compares the whole string, so the order of the keys and the types count as well: the time is a
  // number, the speed a string. The steps above changed audioPlayerTime and allowNotification.
  expect(await page.evaluate(() => localStorage.getItem("@SystemConfing"))).toBe(
    '{"audioPlayerTime":15,"audioPlayerSpeed":"1.0","audioPlayerChangePage":true,"allowNotification":false,"onlyAllowWifi":true}',
  );

  // Leaves the area and comes back, which must open its first tab again while the changed setting
  // is kept.
  await button(page, "首頁").click();
  await button(page, "會員專區").click();
  await expect(tab(page, "會員資訊")).toHaveAttribute("aria-selected", "true");
  await tab(page, "系統設定").click();
  await button(page, "基本設定").click();
  await expect(button(page, "15分鐘 >")).toBeVisible();

  await button(page, "刪除帳號").click();
  const slowly = page.waitForEvent("request", (asked) =>
    asked.url().endsWith("/member/reset"),
  );
  // Does nothing until the route handler replaces it with the function that lets the request
  // continue. Awaiting slowly first makes sure that the request has been made.
  let goOn = () => {};
  await page.route("**/member/reset", async (route) => {
    await new Promise<void>((resolve) => (goOn = resolve));
    await route.continue();
  });
  await button(page, "刪除").click();
  await slowly;
  await expect(page.getByRole("progressbar")).toBeVisible();
  await page.goBack();
  // Going back while the deletion is under way must not take the user off the waiting screen.
  await expect(page.getByRole("progressbar")).toBeInViewport();
  goOn();
  await waitForHome(page);
  await button(page, "會員專區").click();
  await expect(button(page, "登入")).toBeVisible();
  // The same query gave a list for a living member in the ticket test; for a deleted one the
  // results are null.
  const left = await ask(page, "/api/app/member/qa/querySupportMember", {
    memberUID: UID,
  });
  expect(left).toBeNull();
});
