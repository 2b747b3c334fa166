import type { KeyboardEvent } from "react";

/** By itself it presses real buttons only: no hearts, choices, switches or tabs. */
export const spaceBarProps = { onKeyDown: pressBySpace };

function pressBySpace(event: KeyboardEvent<HTMLElement>) {
  const { key, target, currentTarget, repeat } = event;
  const isOwn = target === currentTarget && currentTarget.tagName !== "BUTTON";
  if (key !== " " || !isOwn) return;
  // The page would scroll.
  event.preventDefault();
  if (!repeat) currentTarget.click();
}
