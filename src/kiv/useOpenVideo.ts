import { goTo } from "@/kit/navigation";
import type { Routes } from "@/kit/routes";
import { useAdHandler } from "@/widgets/hooks/useAdHandler";

/** Gives the function that opens a book's sample video, or says that there is no network. */
export function useOpenVideo() {
  const { checkNetConnection } = useAdHandler();

  return (video: Routes["VideoFull"]) =>
    void checkNetConnection(() => goTo("VideoFull", video));
}
