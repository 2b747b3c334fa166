import { createServer } from "node:http";
import { extname, resolve } from "node:path";
import { fileReply } from "../service/http/files";
import { send } from "../service/http/reply";

/** Serves a finished browser build: `tsx scripts/serveBuild.ts <folder> <port>`. */
const [folder = "dist", port = "8790"] = process.argv.slice(2);

const server = createServer((request, response) => {
  const { pathname } = new URL(request.url ?? "/", "http://localhost");
  // Pages have no files of their own: the one app draws them all.
  const path = extname(pathname) ? pathname : "/index.html";
  fileReply(resolve(folder), path, request.headers.range).then(
    (reply) => send(response, reply),
    () => response.destroy(),
  );
});

server.listen(Number(port), "127.0.0.1", () => {
  const address = server.address();
  if (address && typeof address === "object") {
    console.log(`The app stands at http://127.0.0.1:${address.port}`);
  }
});
