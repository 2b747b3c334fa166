import type * as files from "@/platform/files";

/** Files for unit tests, in memory: what they hold, by path. */
export const held = new Map<string, string>();

export const documentsFolder = "/today";
export const externalFolder = documentsFolder;
export const fileExists: typeof files.fileExists = async (path) =>
  held.has(path) || namesIn(path).length > 0;
export const listFolder: typeof files.listFolder = async (path) =>
  namesIn(path).map((name) => ({
    name,
    path: `${path}/${name}`,
    size: held.get(`${path}/${name}`)?.length ?? 0,
    isFolder: !held.has(`${path}/${name}`),
  }));
export const makeFolder: typeof files.makeFolder = async () => {};
export const removeFile: typeof files.removeFile = async (path) => {
  for (const file of held.keys()) {
    if (file === path || file.startsWith(`${path}/`)) held.delete(file);
  }
};
export const moveFile: typeof files.moveFile = async (from, to) => {
  held.set(to, contentOf(from));
  held.delete(from);
};
export const readBytes: typeof files.readBytes = async (path) =>
  new TextEncoder().encode(contentOf(path));
export const writeBytes: typeof files.writeBytes = async (path, bytes) =>
  void held.set(path, new TextDecoder().decode(bytes));

function namesIn(folder: string): string[] {
  const inside = [...held.keys()].filter((path) => path.startsWith(`${folder}/`));
  return [...new Set(inside.map((path) => path.slice(folder.length + 1).split("/")[0]))];
}

function contentOf(path: string): string {
  const content = held.get(path);
  if (content === undefined) throw new Error(`no file ${path}`);
  return content;
}
