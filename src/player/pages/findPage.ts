/** A page of an album, by its number of three characters. */
export type NumberedPage = { page: string };

/** The page that a typed number means: 5, 05 and 005 are the same. */
export function findPage<Page extends NumberedPage>(
  pages: readonly Page[],
  typed: string,
) {
  const number = typed.trim();
  return pages.find(({ page }) => number !== "" && page === number.padStart(3, "0"));
}

/** The page before or after another one, in the same album. */
export function neighbour<Page extends NumberedPage>(
  pages: readonly Page[],
  page: string,
  step: 1 | -1,
) {
  const index = pages.findIndex((each) => each.page === page);
  return index < 0 ? undefined : pages[index + step];
}
