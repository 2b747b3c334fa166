import type { ServerResponse } from "node:http";

export type Reply = {
  http: number;
  headers?: Record<string, string>;
  content?: Uint8Array;
};

/** What a test can do to a connection: cut it in the middle of an answer, or let it hang there. */
export type Drop = "cut" | "hang";

export const json = (value: unknown, http = 200): Reply => ({
  http,
  headers: { "Content-Type": "application/json; charset=utf-8" },
  content: Buffer.from(JSON.stringify(value)),
});

export const html = (page: string): Reply => ({
  http: 200,
  headers: { "Content-Type": "text/html; charset=utf-8" },
  content: Buffer.from(page),
});

export function send(response: ServerResponse, reply: Reply, drop?: Drop) {
  const content = reply.content ?? new Uint8Array();
  response.writeHead(reply.http, { ...reply.headers, "Content-Length": content.length });
  if (!drop) {
    response.end(content);
    return;
  }
  response.write(content.subarray(0, Math.floor(content.length / 2)), () => {
    if (drop === "cut") response.destroy();
  });
}
