import type { Page } from "@playwright/test";
import { qrCode } from "../service/api/albums/qrCode";

declare global {
  interface Window {
    /** The picture before the camera. */
    view: HTMLImageElement;
  }
}

/** Gives the page a camera that sees what `holdCode` puts before it. */
export const withCamera = (page: Page) =>
  page.addInitScript(() => {
    window.view = new Image();
    const openMicrophone = navigator.mediaDevices.getUserMedia.bind(
      navigator.mediaDevices,
    );
    navigator.mediaDevices.getUserMedia = async (wanted) => {
      if (!wanted?.video) return openMicrophone(wanted);
      const canvas = document.createElement("canvas");
      [canvas.width, canvas.height] = [480, 640];
      const paper = canvas.getContext("2d");
      setInterval(() => {
        if (!paper) return;
        paper.fillStyle = "white";
        paper.fillRect(0, 0, 480, 640);
        if (window.view.naturalWidth) paper.drawImage(window.view, 90, 170, 300, 300);
      }, 50);
      return canvas.captureStream(20);
    };
  });

/** Holds a code before the camera, or takes it away. */
export async function holdCode(page: Page, text: string | null) {
  const code = text && Buffer.from(await qrCode(text)).toString("base64");
  await page.evaluate((source) => {
    window.view = new Image();
    if (source) window.view.src = `data:image/svg+xml;base64,${source}`;
  }, code);
}

export const openScanner = (page: Page) =>
  page.getByRole("button", { name: "掃描 QR Code" }).last().click();

/** Opens what a code of a printed book stands for. */
export async function scan(page: Page, text: string) {
  // The code comes first, or the scanner would still see the one before.
  await holdCode(page, text);
  await openScanner(page);
}

/** The names in the folder of a book's albums; null without one. */
export const albumsOf = (page: Page, serial: string) =>
  page.evaluate(async (name) => {
    try {
      let folder = await navigator.storage.getDirectory();
      for (const step of ["documents", "kiv_book", "audio", name])
        folder = await folder.getDirectoryHandle(step);
      const names: string[] = [];
      for await (const key of folder.keys()) names.push(key);
      return names;
    } catch {
      return null;
    }
  }, serial);
