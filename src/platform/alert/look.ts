export const look = `
/* As large as the window, so that it gets the presses beside its content. */
.alert[open] {
  display: grid;
  place-items: center;
  width: 100%;
  max-width: none;
  height: 100%;
  max-height: none;
  padding: 0;
  border: 0;
  outline: 0;
  overflow: hidden;
  background: none;
}
.alert::backdrop {
  background: rgb(20 28 48 / 0.45);
  animation: alert-dims 180ms ease-out;
}
.alert-content {
  box-sizing: border-box;
  display: flex;
  flex-direction: column;
  width: min(328px, calc(100vw - 48px));
  max-height: calc(100dvh - 96px);
  padding: 24px;
  border-radius: 24px;
  overflow: auto;
  /* A long message can be scrolled even while presses are held back. */
  pointer-events: auto;
  background: #f4f4f4;
  color: #2b3445;
  font-family: -apple-system, BlinkMacSystemFont, "Segoe UI", Roboto, Helvetica, Arial, sans-serif;
  box-shadow: 0 16px 48px rgb(20 28 48 / 0.32);
  animation: alert-rises 180ms ease-out;
  text-align: center;
  overflow-wrap: anywhere;
  /* No line of one letter, and Japanese lines end between phrases. */
  text-wrap: balance;
  word-break: auto-phrase;
}
.alert h2 { margin: 0; font-size: 18px; line-height: 26px; }
.alert p { margin: 8px 0 0; font-size: 15px; line-height: 23px; white-space: pre-line; }
/* Browsers balance a text up to its first line break only. */
.alert p span { display: block; }
.alert-buttons { display: flex; flex-wrap: wrap; gap: 12px; margin-top: 24px; }
.alert button {
  flex: 1 1 auto;
  /* Two share a row as long as both labels fit. */
  min-width: calc(50% - 6px);
  min-height: 48px;
  padding: 8px 12px;
  border: 0;
  border-radius: 14px;
  background: #2f4270;
  color: #fff;
  font: inherit;
  font-size: 16px;
  font-weight: 600;
  cursor: pointer;
}
.alert button.destructive { background: #c0343f; }
.alert button.cancel {
  background: #f4f4f4;
  color: #2b3445;
  box-shadow: 3px 3px 8px #cfd3da, -3px -3px 8px #fff;
}
.alert button:active { opacity: 0.7; }
.alert button:focus-visible { outline: 3px solid #8ea4d8; outline-offset: 2px; }
@keyframes alert-rises { from { opacity: 0; transform: translateY(12px) scale(0.97); } }
@keyframes alert-dims { from { opacity: 0; } }
@media (prefers-reduced-motion: reduce) {
  .alert-content, .alert::backdrop { animation: none; }
}
`;
