import type { IncomingMessage } from "node:http";

const largestBody = 5_000_000;
/** Three photos at their largest, and what is written beside them. */
const largestForm = 32_000_000;

export class BadRequest extends Error {
  constructor(
    message: string,
    readonly http = 400,
  ) {
    super(message);
  }
}

export const isForm = ({ headers }: IncomingMessage) =>
  headers["content-type"]?.startsWith("multipart/form-data") ?? false;

export async function readBody(request: IncomingMessage): Promise<Buffer> {
  const largest = isForm(request) ? largestForm : largestBody;
  const parts: Buffer[] = [];
  let size = 0;
  for await (const part of request as AsyncIterable<Buffer>) {
    size += part.length;
    if (size > largest) throw new BadRequest("The body is too large", 413);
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

export async function parseForm(body: Buffer, contentType = ""): Promise<FormData> {
  const headers = { "Content-Type": contentType };
  try {
    // TypeScript takes this for a form of React Native, which can't be read. The cast puts that right.
    return (await new Response(new Uint8Array(body), {
      headers,
    }).formData()) as unknown as FormData;
  } catch {
    throw new BadRequest("The form is unreadable");
  }
}
