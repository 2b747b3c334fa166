import { readFile } from "node:fs/promises";
import { extname, resolve, sep } from "node:path";
import type { Reply } from "./reply";
import { decode } from "./routes";

const types: { [ending: string]: string } = {
  ".css": "text/css; charset=utf-8",
  ".html": "text/html; charset=utf-8",
  ".ico": "image/x-icon",
  ".jpg": "image/jpeg",
  ".js": "text/javascript; charset=utf-8",
  ".json": "application/json; charset=utf-8",
  ".mp3": "audio/mpeg",
  ".mp4": "video/mp4",
  ".png": "image/png",
  ".sql": "text/plain; charset=utf-8",
  ".svg": "image/svg+xml",
  ".vtt": "text/vtt; charset=utf-8",
  ".wasm": "application/wasm",
  ".zip": "application/zip",
};

/** The app asks for these again to learn of new content, and must not get an old copy. */
const alwaysFresh = new Set([".zip", ".sql", ".html"]);

/** The file at a path below the folder, or the part of it that the `Range` header names. */
export async function fileReply(
  folder: string,
  path: string,
  range: string | undefined,
): Promise<Reply> {
  const file = resolve(folder, `.${decode(path)}`);
  const isInside = file.startsWith(folder + sep) && !file.includes("\0");
  const whole = isInside && (await readFile(file).catch(() => null));
  if (!whole) return { http: 404 };

  const ending = extname(file);
  const headers = {
    "Content-Type": types[ending] ?? "application/octet-stream",
    "Cache-Control": alwaysFresh.has(ending) ? "no-cache" : "max-age=3600",
    "Accept-Ranges": "bytes",
  };
  const part = readRange(range, whole.length);
  if (part === "all") return { http: 200, headers, content: whole };
  if (part === "none") {
    return { http: 416, headers: { "Content-Range": `bytes */${whole.length}` } };
  }
  const place = `bytes ${part.first}-${part.last}/${whole.length}`;
  return {
    http: 206,
    headers: { ...headers, "Content-Range": place },
    content: whole.subarray(part.first, part.last + 1),
  };
}

type Range = "all" | "none" | { first: number; last: number };

/** Several ranges at once may be answered with the whole file, and are. */
export function readRange(header: string | undefined, size: number): Range {
  const [, from, to] = /^bytes=(\d*)-(\d*)$/.exec(header ?? "") ?? [];
  if (!from && !to) return "all";

  const first = from ? Number(from) : Math.max(0, size - Number(to));
  const last = from && to ? Math.min(Number(to), size - 1) : size - 1;
  if (from && to && Number(to) < Number(from)) return "all";
  return first < size ? { first, last } : "none";
}
