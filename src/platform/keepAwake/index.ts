import { activateKeepAwakeAsync, deactivateKeepAwake } from "expo-keep-awake";

let count = 0;

/** Keeps the screen on until the returned function is called. */
export function keepAwake(): () => void {
  count += 1;
  const tag = `screen-${count}`;
  // A system that saves power may refuse: the screen then goes dark as usual.
  const started = activateKeepAwakeAsync(tag).catch(() => {});
  return () => {
    void started.then(() => deactivateKeepAwake(tag)).catch(() => {});
  };
}
