import { openStored } from "./connection";

export * from "./connection";

/** The library's browser store holds six files, journals included, and has no call to enlarge it. */
const fileSlots = 24;

/**
 * One page at a time can hold the browser's files. A second one waits here, and is told so, until
 * the first is closed. The claim lasts as long as the page.
 */
export async function claimDatabases(onWait: () => void): Promise<void> {
  await new Promise<void>((claimed) => {
    const hold = () => {
      claimed();
      return new Promise<never>(() => {});
    };
    void navigator.locks.request("databases", { ifAvailable: true }, (lock) => {
      if (lock) return hold();
      onWait();
      void navigator.locks.request("databases", hold);
    });
  });
  await enlargeStore();
  void warmUp().catch(() => {
    // If SQLite can't start, opening the first stored database fails, too, and tells of it.
  });
}

/** SQLite takes a while to get ready. The start has other things to do meanwhile. */
async function warmUp() {
  const database = await openStored(":memory:");
  await database.close();
}

/** Empty files laid into the store's folder before the first open are taken into its pool. */
async function enlargeStore() {
  const root = await navigator.storage.getDirectory();
  const folder = await root.getDirectoryHandle("expo-sqlite", { create: true });
  let files = 0;
  for await (const name of folder.keys()) if (name) files++;
  for (; files < fileSlots; files++) {
    await folder.getFileHandle(`slot-${files}-${crypto.randomUUID()}`, { create: true });
  }
}
