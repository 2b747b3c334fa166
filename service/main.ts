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

main().catch((error) => {
  console.error("The web service did not start:", error.message);
  process.exit(1);
});
