import { createHash } from "node:crypto";
import { BadRequest } from "../../http/body";
import { get, type Route } from "../../http/routes";
import type { Desk } from "./desk";

const providers = ["Google", "Facebook", "Apple"];

/**
 * Stands in for the sign-in page of a provider. The app opens `/provider/Google?app=<its origin>`
 * in a window, which sends it `{socialMode, socialID, email}` as a message and closes.
 */
export const providerPages = ({ accounts }: Desk): Route<string>[] => [
  get("/provider/:name", ({ params, query }) => {
    const provider = known(params.name);
    return page(
      provider,
      `<form action="/provider/${provider}/signed-in">
        <input type="hidden" name="app" value="${escape(query.get("app") ?? "")}">
        <label for="email">電子信箱</label>
        <input id="email" name="email" type="email" required autofocus autocomplete="email">
        <button>以 ${provider} 帳號繼續</button>
      </form>
      <p>這是開發用的登入頁，不會連到 ${provider}。</p>`,
    );
  }),

  get("/provider/:name/signed-in", ({ params, query }) => {
    const provider = known(params.name);
    const email = (query.get("email") ?? "").trim().toLowerCase();
    if (!email) throw new BadRequest("There is no e-mail address");

    const socialID = createHash("sha256").update(`${provider} ${email}`).digest("hex");
    accounts.proveByProvider(provider, socialID);
    const message = { socialMode: provider, socialID, email };
    return page(
      provider,
      `<p>已登入，可以關閉這個視窗。</p>
      <script>
        opener?.postMessage(${inScript(message)}, ${inScript(query.get("app") ?? "")});
        close();
      </script>`,
    );
  }),
];

function known(name: string): string {
  if (!providers.includes(name)) throw new BadRequest("There is no such provider", 404);
  return name;
}

const escape = (text: string) =>
  text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

const inScript = (value: unknown) => JSON.stringify(value).replaceAll("<", "\\u003c");

const page = (title: string, content: string) => `<!doctype html>
  <html lang="zh-Hant">
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width">
    <title>${title}</title>
    <link rel="icon" href="data:,">
    <style>
      body { font: 16px/1.6 system-ui, sans-serif; background: #f4f4f4; color: #333;
        display: grid; place-content: center; min-height: 90vh; margin: 0 24px; }
      form { display: grid; gap: 12px; width: min(320px, 80vw); }
      input, button { font: inherit; padding: 12px; border: 1px solid #ccc; border-radius: 8px; }
      button { background: #2b57a5; border-color: #2b57a5; color: #fff; cursor: pointer; }
      p { color: #666; font-size: 14px; }
    </style>
    <h1>${title}</h1>
    ${content}
  </html>`;
