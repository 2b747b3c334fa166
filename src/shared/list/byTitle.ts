type Titled = { enTitle?: string | null };

const title = ({ enTitle }: Titled) => (enTitle ?? "").toUpperCase();

/** From A to Z by character code, without regard to capitals. */
export function byTitle(one: Titled, other: Titled): number {
  const [a, b] = [title(one), title(other)];
  return a < b ? -1 : a > b ? 1 : 0;
}
