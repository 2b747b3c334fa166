type Handler = () => boolean;

let handlers: Handler[] = [];

export function onBackPress(handler: Handler): () => void {
  // The same function may be given twice; each time ends by itself.
  const entry = () => handler();
  handlers = [entry, ...handlers];
  return () => {
    handlers = handlers.filter((other) => other !== entry);
  };
}

/**
 * The app keeps one entry of its own on top of the browser's history. Going back takes that
 * entry away, which the app hears; it goes back one screen and puts the entry on again.
 * On the first screen `goBack` answers false, and the browser leaves the app.
 */
export function connectBack(goBack: Handler): () => void {
  const answer = ({ state }: PopStateEvent) => {
    if (isOwn(state)) return; // The browser's Forward
    if (handlers.some((handler) => handler()) || goBack()) keepEntry();
    else window.history.back();
  };

  keepEntry();
  window.addEventListener("popstate", answer);
  // A tab without an earlier page stays where it is. The next tap goes on with the app.
  window.addEventListener("click", keepEntry);
  return () => {
    window.removeEventListener("popstate", answer);
    window.removeEventListener("click", keepEntry);
  };
}

const ownEntry = { isAppOnTop: true };

function keepEntry() {
  if (!isOwn(window.history.state)) window.history.pushState(ownEntry, "");
}

const isOwn = (state: unknown) =>
  typeof state === "object" && state !== null && "isAppOnTop" in state;
