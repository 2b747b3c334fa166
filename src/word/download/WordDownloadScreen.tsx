import { DownloadPage } from "@/shared/download/DownloadPage";
import { WordDownloadContain } from "./WordDownloadContain";

/** Installs a word book, or its newer version, and leads to its levels. */
export const WordDownloadScreen = () => (
  <DownloadPage>
    <WordDownloadContain />
  </DownloadPage>
);
