import { useInFront } from "./useInFront";

/**
 * Loads what a page shows: once for each thing that it is opened with and, as long as that is
 * missing, again whenever the page or the app comes to the front.
 */
export function useLoadInFront(load: () => void, thing: string, isMissing: boolean) {
  useInFront((isNew) => (isNew || isMissing) && load(), thing);
}
