type Handler = () => boolean;

let handlers: Handler[] = [];

export function onBackPress(handler: Handler): () => void {
  // The same function may be given twice. Whoever ends one of the two must not end the other.
  const entry = () => handler();
  handlers = [entry, ...handlers];
  return () => {
    handlers = handlers.filter((other) => other !== entry);
  };
}

/**
 * The app keeps two entries of its own on top of the browser's history. Going back takes one away,
 * which the app hears; it goes back one screen and puts it on again. The other one is for a learner
 * who goes back once more before that. On the first screen `goBack` answers false, and the browser
 * leaves the app.
 */
export function connectBack(goBack: Handler): () => void {
  const answer = () => {
    const left = entriesLeft();
    if (left === ownEntries) return; // The browser's Forward
    if (handlers.some((handler) => handler()) || goBack()) keepEntries();
    else window.history.go(-left - 1);
  };

  keepEntries();
  window.addEventListener("popstate", answer);
  // In a tab without an earlier page, the browser can't leave the app. The next click then puts the
  // entries back. It is caught before it reaches a button, since buttons don't pass it on.
  window.addEventListener("click", keepEntries, true);
  return () => {
    window.removeEventListener("popstate", answer);
    window.removeEventListener("click", keepEntries, true);
  };
}

const ownEntries = 2;

/** How many of its own entries the app stands on. */
function entriesLeft(): number {
  const state = window.history.state as { appEntry?: number } | null;
  return state?.appEntry ?? 0;
}

function keepEntries() {
  for (let next = entriesLeft() + 1; next <= ownEntries; next++)
    window.history.pushState({ appEntry: next }, "");
}
