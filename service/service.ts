import { createServer, type IncomingMessage, type ServerResponse } from "node:http";
import type { AddressInfo } from "node:net";
import { join, resolve } from "node:path";
import { setTimeout as wait } from "node:timers/promises";
import { families } from "./api";
import type { ApiRoute, Clock } from "./api/family";
import { BadRequest } from "./http/body";
import { allowBrowsers } from "./http/browsers";
import { readCall, type IncomingCall } from "./http/call";
import { fileReply } from "./http/files";
import { json, send, type Reply } from "./http/reply";
import { findRoute } from "./http/routes";
import { settings } from "./settings";
import { Store } from "./store";
import { replyOf, TestControls } from "./testControls";

type Options = {
  /** 0 takes any free one. */
  port: number;
  dataFolder: string;
  contentFolder?: string;
  now?: Clock;
};

export type Service = { origin: string; close: () => Promise<void> };

/** Answers on this machine only. */
export async function startService({
  port,
  dataFolder,
  contentFolder = settings.contentFolder,
  now = Date.now,
}: Options): Promise<Service> {
  // The port comes first: whoever holds it may also be writing to the data folder.
  const server = createServer();
  await new Promise<void>((listening, failed) => {
    server.once("error", failed).listen(port, "127.0.0.1", listening);
  });

  const store = new Store(
    join(dataFolder, "service.db"),
    families.map((family) => family.tables).join("\n"),
    (fresh) => families.forEach((family) => family.addSamples?.(fresh)),
  );
  const controls = new TestControls(() => store.reset());
  const apiRoutes = families
    .flatMap((family) => family.routes(store, now))
    .map((route) => ({ ...route, path: (route.under ?? "/api/app") + route.path }));
  const testRoutes = families
    .flatMap((family) => family.testControls?.(store, now) ?? [])
    .concat(controls.routes)
    .map((route) => ({ ...route, path: `/_test${route.path}` }));
  const storage = resolve(contentFolder, "storage");

  async function answer(request: IncomingMessage, response: ServerResponse) {
    allowBrowsers(request, response);
    if (request.method === "OPTIONS") return send(response, { http: 204 });

    const call = await readCall(request);
    if (call.path.startsWith("/_test/")) return send(response, await testReply(call));

    controls.record(call, request.headers, now());
    const change = controls.takeChange(call.path);
    if (change?.delayMs) await wait(change.delayMs);
    const reply = (change && replyOf(change)) ?? (await ownReply(call, request));
    send(response, reply, change?.drop);
  }

  async function testReply(call: IncomingCall): Promise<Reply> {
    const found = findRoute(testRoutes, call);
    const result = found && (await found.route.answer({ ...call, params: found.params }));
    return result == null ? { http: 404 } : json(result);
  }

  async function ownReply(call: IncomingCall, request: IncomingMessage): Promise<Reply> {
    if (call.path.startsWith("/api/")) return apiReply(apiRoutes, call);
    if (call.path.startsWith("/storage/") && call.method === "GET") {
      const path = call.path.slice("/storage".length);
      return fileReply(storage, path, request.headers.range);
    }
    return { http: 404 };
  }

  server.on("request", (request, response) => {
    answer(request, response).catch((error) => fail(request, response, error));
  });
  return {
    origin: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    close: () =>
      new Promise((closed) => {
        server.close(() => {
          store.close();
          closed();
        });
        server.closeAllConnections();
      }),
  };
}

async function apiReply(routes: ApiRoute[], call: IncomingCall): Promise<Reply> {
  const found = findRoute(routes, call);
  if (!found) return { http: 404 };
  const isSigned =
    found.route.signedBy === "member" || call.bearer === settings.apiBearerToken;
  if (!isSigned) return { http: 401 };
  return json(await found.route.answer({ ...call, params: found.params }));
}

function fail(request: IncomingMessage, response: ServerResponse, error: unknown) {
  const isCallersFault = error instanceof BadRequest;
  if (!isCallersFault) console.error(`${request.method} ${request.url} failed:`, error);
  if (response.headersSent) response.destroy();
  else if (isCallersFault) send(response, json({ error: error.message }, error.http));
  else send(response, { http: 500 });
}
