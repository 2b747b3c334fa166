import type { IncomingMessage } from "node:http";
import { BadRequest, isForm, parseForm, readBody } from "./body";

export type IncomingCall = {
  method: string;
  path: string;
  query: URLSearchParams;
  /** What stands behind "Bearer", "" without it. */
  bearer: string;
  body: Buffer;
  /** What the body holds when it is a multipart form, as uploads are. */
  form: FormData | null;
};

export async function readCall(request: IncomingMessage): Promise<IncomingCall> {
  const address = `http://service${request.url}`;
  if (!URL.canParse(address)) throw new BadRequest("The address is unreadable");
  const { pathname, searchParams } = new URL(address);
  const body = await readBody(request);
  return {
    method: request.method === "HEAD" ? "GET" : (request.method ?? "GET"),
    path: pathname,
    query: searchParams,
    bearer: request.headers.authorization?.replace(/^Bearer /, "") ?? "",
    body,
    form: isForm(request) ? await parseForm(body, request.headers["content-type"]) : null,
  };
}
