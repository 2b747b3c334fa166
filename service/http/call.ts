import type { IncomingMessage } from "node:http";
import { BadRequest, readBody } from "./body";

export type IncomingCall = {
  method: string;
  path: string;
  query: URLSearchParams;
  /** What stands behind "Bearer", "" without it. */
  bearer: string;
  body: Buffer;
};

export async function readCall(request: IncomingMessage): Promise<IncomingCall> {
  const address = `http://service${request.url}`;
  if (!URL.canParse(address)) throw new BadRequest("The address is unreadable");
  const { pathname, searchParams } = new URL(address);
  return {
    method: request.method === "HEAD" ? "GET" : (request.method ?? "GET"),
    path: pathname,
    query: searchParams,
    bearer: request.headers.authorization?.replace(/^Bearer /, "") ?? "",
    body: await readBody(request),
  };
}
