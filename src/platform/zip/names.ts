/** A name from a zip may only lead to a place inside the folder it is unpacked to. */
export function staysInside(name: string): boolean {
  const isAbsolute = /^([\\/]|[a-z]:)/i.test(name);
  return !isAbsolute && !name.split(/[\\/]/).includes("..");
}

export function refuseOutsiders(names: string[]) {
  if (!names.every(staysInside))
    throw new Error("The zip holds a name that leads outside");
}
