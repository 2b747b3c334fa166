import { createServer, type IncomingMessage, type ServerResponse } from "node:http";
import type { AddressInfo } from "node:net";
import { join } from "node:path";
import { setTimeout as wait } from "node:timers/promises";
import { families } from "./api";
import type { Clock } from "./api/family";
import { BadRequest } from "./http/body";
import { allowBrowsers } from "./http/browsers";
import { readCall } from "./http/call";
import { json, send } from "./http/reply";
import { controlReplies, serviceReplies } from "./replies";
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
  const testReply = controlReplies([
    ...controls.routes,
    ...families.flatMap((family) => family.testControls?.(store, now) ?? []),
  ]);
  const serviceReply = serviceReplies(store, contentFolder, now);

  async function answer(request: IncomingMessage, response: ServerResponse) {
    allowBrowsers(request, response);
    if (request.method === "OPTIONS") return send(response, { http: 204 });

    const call = await readCall(request);
    if (call.path.startsWith("/_test/")) return send(response, await testReply(call));

    controls.record(call, request.headers, now());
    const change = controls.takeChange(call.path);
    if (change?.delayMs) await wait(change.delayMs);
    const changed = change && replyOf(change);
    const reply = changed ?? (await serviceReply(call, request.headers.range));
    send(response, reply, change?.drop);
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

function fail(request: IncomingMessage, response: ServerResponse, error: unknown) {
  const isCallersFault = error instanceof BadRequest;
  const path = request.url?.split("?")[0];
  if (!isCallersFault) console.error(`${request.method} ${path} failed:`, error);
  if (response.headersSent) response.destroy();
  else if (isCallersFault) send(response, json({ error: error.message }, error.http));
  else send(response, { http: 500 });
}
