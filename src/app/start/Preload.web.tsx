import { useEffect } from "react";
import { useAppSelector } from "@/kit/store";
import { loadLaterScreens } from "../later";

const pictures = require.context("../../assets/screen", true, /^[^@]+[.]png$/);
const kept: HTMLImageElement[] = [];

/** Milliseconds in which the home page gets drawn. */
const pause = 500;

/**
 * A browser would fetch each screen and picture only when they are to be shown. They come early, but
 * after the home page, which would have to share the connection and the processor with them.
 */
export function Preload() {
  const isHomeThere = useAppSelector(
    ({ homepage }) => homepage.facts !== undefined && homepage.dailyWords !== undefined,
  );

  useEffect(() => {
    if (!isHomeThere) return;
    const timer = setTimeout(load, pause);
    return () => clearTimeout(timer);
  }, [isHomeThere]);

  return null;
}

function load() {
  void loadLaterScreens();
  if (kept.length > 0) return;
  for (const name of pictures.keys()) {
    const image = new Image();
    image.fetchPriority = "low";
    image.src = (pictures(name) as { uri: string }).uri;
    kept.push(image);
  }
}
