/**
 * Whether SQLite says that the file itself is damaged. A full disk or a failed read is another matter:
 * the file may be sound.
 */
export const isDamage = (error: unknown): boolean =>
  /file is not a database|database disk image is malformed|malformed database schema/.test(
    String(error),
  );
