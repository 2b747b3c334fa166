import { useEffect, useRef } from "react";
import type { View } from "react-native";
import { keepInside } from "./keepInside";
import type { LayersProps } from "./types";

/** In a browser, `useModalFocus` is enough to keep the keyboard out of the page. */
export const Layers = ({ page, children }: LayersProps) => (
  <>
    {page}
    {children}
  </>
);

/**
 * Gives the props for a view that lies over its neighbours: while it is shown, the keyboard
 * reaches nothing else. Escape leaves a dialog as the back button does.
 */
export function useModalFocus(isShown: boolean) {
  const ref = useRef<View>(null);

  useEffect(
    () => (isShown ? holdFocus(ref.current as unknown as HTMLElement) : undefined),
    [isShown],
  );

  return { ref, "aria-modal": isShown };
}

/** Moves the keyboard to a part of such a view that takes the place of another part. */
export const takeFocus = (view: View | null | undefined) =>
  (view as unknown as HTMLElement | null)?.focus({ preventScroll: true });

function holdFocus(layer: HTMLElement): () => void {
  const opener = document.activeElement as HTMLElement | null;
  const neighbours = [...(layer.parentElement?.children ?? [])].filter(
    (each): each is HTMLElement =>
      each instanceof HTMLElement && each !== layer && !each.inert,
  );
  const setInert = (inert: boolean) => neighbours.forEach((each) => (each.inert = inert));
  // After a press on plain ground, the page as a whole has the focus.
  const hasFocus = () =>
    document.activeElement === document.body || layer.contains(document.activeElement);
  const answer = (event: KeyboardEvent) => {
    if (!hasFocus()) return;
    keepInside(layer, event);
    if (event.key === "Escape" && layer.matches("[role=dialog]")) window.history.back();
  };

  setInert(true);
  layer.querySelector<HTMLElement>("button")?.focus({ preventScroll: true });
  document.addEventListener("keydown", answer);

  return () => {
    document.removeEventListener("keydown", answer);
    setInert(false);
    // Unless something else has taken the focus by now.
    if (hasFocus()) opener?.focus({ preventScroll: true });
  };
}
