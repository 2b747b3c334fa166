export type FolderEntry = { name: string; path: string; size: number; isFolder: boolean };
