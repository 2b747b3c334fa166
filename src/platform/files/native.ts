import { Directory, File } from "expo-file-system";

// Paths are plain text, and the library encodes all its arguments but the first. Only phone sides
// import this file.
export const fileAt = (path: string) => new File("file:///", path.replace("file://", ""));

export const folderAt = (path: string) =>
  new Directory("file:///", path.replace("file://", ""));

export const plainPath = (uri: string) => decodeURIComponent(uri).replace(/\/+$/, "");
