/** The browser ends each drag of a mouse with a click on what it began on. */
export function startDrag() {
  const drop = (event: MouseEvent) => {
    event.stopPropagation();
    event.preventDefault();
  };
  window.addEventListener("click", drop, { capture: true, once: true });
  // After a drag by finger there is no click. The next touch may press again.
  window.addEventListener(
    "pointerdown",
    () => window.removeEventListener("click", drop, { capture: true }),
    { capture: true, once: true },
  );
}
