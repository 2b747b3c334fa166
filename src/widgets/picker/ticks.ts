export type OptionItem = {
  /** Unique within its list. */
  id: number | string;
  name: string;
  /** Chosen from the start. */
  checked?: boolean;
};

type Id = OptionItem["id"];

/** Ticks belong to their picker: the same list may be open in another with other ticks. */
export type Ticks = {
  /** The list they were made for, in one text. */
  list: string;
  /** The choice last confirmed. */
  committed: readonly Id[];
  /** What the sheet shows. */
  ticked: readonly Id[];
};

export function startTicks(data: readonly OptionItem[]): Ticks {
  const chosen = data.filter((item) => item.checked).map((item) => item.id);
  return { list: listOf(data), committed: chosen, ticked: chosen };
}

/** Ticks made in an open sheet outlast a new drawing, unless that brings other options or marks. */
export const keepTicks = (ticks: Ticks, data: readonly OptionItem[]): Ticks =>
  ticks.list === listOf(data) ? ticks : startTicks(data);

const listOf = (data: readonly OptionItem[]) =>
  JSON.stringify(data.map(({ id, checked }) => [id, checked === true]));

type Rules = {
  isSelectSingle?: boolean;
  /** A ticked option stays ticked when it is pressed again. */
  staysTicked?: boolean;
};

export function tickItem(
  ticks: Ticks,
  id: Id,
  { isSelectSingle, staysTicked }: Rules,
): Ticks {
  const { ticked } = ticks;
  if (!ticked.includes(id))
    return { ...ticks, ticked: isSelectSingle ? [id] : [...ticked, id] };
  if (staysTicked) return ticks;
  return { ...ticks, ticked: ticked.filter((other) => other !== id) };
}

/** Takes one option out of the choice, and out of the sheet. */
export const removeTick = (ticks: Ticks, id: Id): Ticks => ({
  ...ticks,
  committed: ticks.committed.filter((other) => other !== id),
  ticked: ticks.ticked.filter((other) => other !== id),
});

export const cancelTicks = (ticks: Ticks): Ticks => ({
  ...ticks,
  ticked: ticks.committed,
});
export const commitTicks = (ticks: Ticks): Ticks => ({
  ...ticks,
  committed: ticks.ticked,
});
