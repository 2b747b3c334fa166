import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import type { Answer } from "./api/family";
import { startService } from "./service";
import { settings } from "./settings";

/** A running service of one's own, with a clock that a test can turn. */
export async function aService(options: { contentFolder?: string } = {}) {
  const dataFolder = mkdtempSync(join(tmpdir(), "service-"));
  let time = Date.parse("2026-12-25T08:00:00Z");
  const start = () => startService({ port: 0, dataFolder, now: () => time, ...options });
  let running = await start();

  const send = async (path: string, body?: unknown, bearer = settings.apiBearerToken) => {
    const answer = await fetch(running.origin + path, {
      method: body === undefined ? "GET" : "POST",
      headers: { Authorization: `Bearer ${bearer}` },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    // A long answer that a test leaves unread would keep its connection, and the runner, open.
    await answer.clone().arrayBuffer();
    return answer;
  };

  return {
    send,
    /** Asks the API as the app does. */
    ask: async <Results>(path: string, body?: unknown, bearer?: string) =>
      (await (await send(`/api/app${path}`, body, bearer)).json()) as Answer & {
        results: Results;
      },
    /** Sends a form, as the app does with messages and photos. */
    submit: async <Results>(path: string, fields: object) => {
      const form = new FormData();
      for (const [name, value] of Object.entries(fields)) {
        for (const part of [value].flat()) form.append(name, part);
      }
      const answer = await fetch(`${running.origin}/api/app${path}`, {
        method: "POST",
        body: form,
      });
      return (await answer.json()) as Answer & { results: Results };
    },
    control: async (path: string, body?: unknown) =>
      (await send(`/_test${path}`, body)).json(),
    later: (minutes: number) => {
      time += minutes * 60_000;
    },
    restart: async () => {
      await running.close();
      running = await start();
    },
    close: async () => {
      await running.close();
      rmSync(dataFolder, { recursive: true });
    },
  };
}

export type TestService = Awaited<ReturnType<typeof aService>>;
