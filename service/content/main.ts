import { settings } from "../settings";

/** `npm run content` */
async function main() {
  const started = Date.now();
  const { buildContent } = await import("./build");
  const { unrecorded } = await import("./recording/unrecorded");

  const isNew = buildContent({ folder: settings.contentFolder, origin: settings.origin });
  console.log(
    isNew ? `Content built in ${Date.now() - started} ms` : "Content is up to date",
  );
  for (const { script, texts } of unrecorded()) {
    console.warn(`Nobody has recorded yet: ${texts.join(" · ")}`);
    console.warn(`  npx tsx service/content/${script} does it.`);
  }
}

main().catch((error: Error) => {
  // It is mostly an author's slip: the message and the line that it comes from are enough.
  const [cause] = /^[^]*?(\n +at .*|$)/.exec(error.stack ?? "") ?? [];
  console.error(`The sample content can't be built. ${cause ?? error.message}`);
  process.exit(1);
});
