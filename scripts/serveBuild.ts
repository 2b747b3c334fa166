/*
 * Serves the build folder given on the command line and prints its origin once the server listens.
 */
import { servePages } from "./servePages";

/** `tsx scripts/serveBuild.ts <folder> <port>` */
const [folder = "dist", port = "8790"] = process.argv.slice(2);

void servePages(folder, Number(port)).then((origin) =>
  console.log(`The app stands at ${origin}`),
);
