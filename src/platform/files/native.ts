import { Directory, File } from "expo-file-system";

// The library encodes all but its first argument. Only phone sides import this.
export const fileAt = (path: string) => new File("file:///", path.replace("file://", ""));

export const folderAt = (path: string) =>
  new Directory("file:///", path.replace("file://", ""));

export const plainPath = (uri: string) => decodeURIComponent(uri).replace(/\/+$/, "");
