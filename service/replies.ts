import { resolve } from "node:path";
import { families } from "./api";
import type { ApiRoute, Clock } from "./api/family";
import type { IncomingCall } from "./http/call";
import { fileReply } from "./http/files";
import { html, json, type Reply } from "./http/reply";
import { findRoute, type Route } from "./http/routes";
import { settings } from "./settings";
import type { Store } from "./store";

const notFound: Reply = { http: 404 };

/** Answers everything but the test controls: the API, the content's files, and a few pages. */
export function serviceReplies(store: Store, contentFolder: string, now: Clock) {
  const storage = resolve(contentFolder, "storage");
  const pages = families.flatMap((family) => family.pages?.(store, now) ?? []);
  const files = families.flatMap((family) => family.files?.(store) ?? []);
  const api = families
    .flatMap((family) => family.routes(store, now))
    .map((route) => ({ ...route, path: (route.under ?? "/api/app") + route.path }));

  return async (call: IncomingCall, range?: string): Promise<Reply> => {
    if (call.path.startsWith("/api/")) return apiReply(api, call);
    if (call.path.startsWith("/storage/")) {
      return fileReply(storage, call.path.slice("/storage".length), range);
    }
    const page = findRoute(pages, call);
    if (page) return html(await page.answer());
    return (await findRoute(files, call)?.answer()) ?? notFound;
  };
}

async function apiReply(routes: ApiRoute[], call: IncomingCall): Promise<Reply> {
  const found = findRoute(routes, call);
  if (!found) return notFound;
  const isSigned =
    found.route.signedBy !== undefined || call.bearer === settings.apiBearerToken;
  return isSigned ? json(await found.answer()) : { http: 401 };
}

export function controlReplies(controls: Route<unknown>[]) {
  const routes = controls.map((route) => ({ ...route, path: `/_test${route.path}` }));
  return async (call: IncomingCall): Promise<Reply> => {
    const result = await findRoute(routes, call)?.answer();
    return result == null ? notFound : json(result);
  };
}
