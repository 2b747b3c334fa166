/** Repeats a check until it passes, for at most 20 seconds. */
export async function waitFor(check: () => Promise<void> | void): Promise<void> {
  const end = Date.now() + 20_000;
  for (;;) {
    try {
      return await check();
    } catch (error) {
      if (Date.now() > end) throw error;
      await new Promise((passed) => setTimeout(passed, 20));
    }
  }
}
