import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { extname, resolve } from "node:path";
import { fileReply } from "../service/http/files";
import { send } from "../service/http/reply";

/** Serves a finished browser build to this machine. Port 0 takes any free one. Answers the origin. */
export async function servePages(folder: string, port: number): Promise<string> {
  const server = createServer((request, response) => {
    const { pathname } = new URL(request.url ?? "/", "http://localhost");
    // Pages have no files of their own: the one app draws them all.
    const path = extname(pathname) ? pathname : "/index.html";
    fileReply(resolve(folder), path, request.headers.range).then(
      (reply) => send(response, reply),
      () => response.destroy(),
    );
  });
  await new Promise<void>((listening, failed) => {
    server.once("error", failed).listen(port, "127.0.0.1", listening);
  });
  return `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
}
