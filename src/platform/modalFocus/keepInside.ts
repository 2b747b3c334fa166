/** At the last stop Tab goes on with the first one, not with the browser's address bar. */
export function keepInside(
  layer: HTMLElement,
  event: Pick<KeyboardEvent, "key" | "shiftKey" | "preventDefault">,
) {
  if (event.key !== "Tab") return;
  const stops = [...layer.querySelectorAll<HTMLElement>(":not(:disabled)")].filter(
    ({ tabIndex }) => tabIndex >= 0,
  );
  if (event.shiftKey) stops.reverse();
  if (document.activeElement !== stops.at(-1)) return;
  event.preventDefault();
  stops[0]?.focus();
}
