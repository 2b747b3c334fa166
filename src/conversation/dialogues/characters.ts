import type { DialogueLine } from "@/data/client/conversation";

export type Character = { name: string; color: string };

/** Who speaks, in the order of their first lines. One name in two colours is two characters. */
export function getCharacterInfo(lines: readonly DialogueLine[]): Character[] {
  const characters = new Map<string, Character>();
  for (const { character: name, color } of lines) {
    if (name && !characters.has(name + color))
      characters.set(name + color, { name, color });
  }
  return [...characters.values()];
}
