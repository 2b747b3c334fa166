import { parseArgs } from "node:util";
import { startService } from "./service";
import { settings } from "./settings";

async function main() {
  const { values } = parseArgs({
    options: { port: { type: "string" }, data: { type: "string" } },
  });
  const service = await startService({
    port: Number(values.port ?? settings.port),
    dataFolder: values.data ?? settings.dataFolder,
  });
  console.log(`The web service listens on ${service.origin}`);

  for (const signal of ["SIGINT", "SIGTERM"] as const) {
    process.once(signal, () => void service.close());
  }
}

main().catch((error: NodeJS.ErrnoException & { port?: number }) => {
  const reason =
    error.code === "EADDRINUSE"
      ? `port ${error.port} is taken. Does another one run already?`
      : error.message;
  console.error(`The web service did not start: ${reason}`);
  process.exit(1);
});
