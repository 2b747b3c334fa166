import { median, openApp, pressToSight, print } from "./tools";
import type { Bench } from "./tools";

const rounds = 3;

/** The way into an account. */
export async function measureAccount(bench: Bench) {
  const signIns: number[] = [];
  const countries: number[] = [];
  for (let round = 0; round < rounds; round++) {
    const page = await openApp(bench);
    await page.getByRole("button", { name: "會員專區" }).click();
    await page.getByRole("tab", { name: "註冊" }).click();
    await page.getByRole("button", { name: "台灣" }).waitFor();
    countries.push(await pressToSight(page, '[aria-label="台灣"]', '[role="radio"]'));
    await page.getByRole("button", { name: "取消" }).click();
    await page.getByRole("button", { name: "返回" }).last().click();

    await page.getByLabel("手機號碼／電子信箱").fill("0912345678");
    await page.getByLabel("密碼", { exact: true }).fill("kotonami1");
    const home = '[aria-label="單字學習"]';
    signIns.push(await pressToSight(page, '[role="button"][aria-label="登入"]', home));
    await page.context().close();
  }
  print("From 登入 to the member's home page", `${median(signIns).toFixed(0)} ms`);
  print("From the country to all 250 of them", `${median(countries).toFixed(0)} ms`);
}
