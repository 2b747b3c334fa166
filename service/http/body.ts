import type { IncomingMessage } from "node:http";

const largestBody = 5_000_000;

export class BadRequest extends Error {
  constructor(
    message: string,
    readonly http = 400,
  ) {
    super(message);
  }
}

export async function readBody(request: IncomingMessage): Promise<Buffer> {
  const parts: Buffer[] = [];
  let size = 0;
  for await (const part of request as AsyncIterable<Buffer>) {
    size += part.length;
    if (size > largestBody) throw new BadRequest("The body is too large", 413);
    parts.push(part);
  }
  return Buffer.concat(parts);
}

/** Nothing sent reads as an empty object: some POST requests carry no body. */
export function parseJson(body: Buffer): unknown {
  if (body.length === 0) return {};
  try {
    return JSON.parse(body.toString("utf8"));
  } catch {
    throw new BadRequest("The body is not JSON");
  }
}
