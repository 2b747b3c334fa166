/** Whether version `a` is newer than `b`. Null when one of them is no version. */
export function isVersionLarger(
  a: string | null | undefined,
  b: string | null | undefined,
): boolean | null {
  if (!a || !b) return null;
  const [first, second] = [versionToInt(a), versionToInt(b)];
  return isNaN(first) || isNaN(second) ? null : first > second;
}

/** Each part takes four digits: 2.10.0 comes after 2.9.9. */
const versionToInt = (version: string): number =>
  parseInt(
    version
      .split(".")
      .map((part) => part.padStart(4, "0"))
      .join(""),
  );
