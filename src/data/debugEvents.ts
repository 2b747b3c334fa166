/** A build with this setting shows requests and actions on the phone's own screen. */
const DEBUG_MODE = process.env.EXPO_PUBLIC_DEBUG_MODE === "1";

export type DebugEvent = {
  /** ISO 8601 in UTC. */
  timestamp: string;
  type: DebugSource;
  message: string;
  error: string | null;
  isSuccess: boolean;
};
type DebugSource = "API" | "Action";
type Listener = (event: DebugEvent) => void;

export function createDebugEvents(isOn: boolean) {
  let listeners: Listener[] = [];

  return {
    log(type: DebugSource, message: string, error: Error | null = null) {
      if (!isOn) return;
      const event: DebugEvent = {
        timestamp: new Date().toISOString(),
        type,
        message,
        error: error && error.message,
        isSuccess: !error,
      };
      listeners.forEach((listener) => listener(event));
    },

    /** Returns the function that ends the subscription. */
    subscribe(listener: Listener): () => void {
      if (!isOn) return () => {};
      listeners = [...listeners, listener];
      return () => {
        listeners = listeners.filter((other) => other !== listener);
      };
    },
  };
}

const events = createDebugEvents(DEBUG_MODE);
export const logDebugEvent = events.log;
export const subscribeToDebugEvents = events.subscribe;
