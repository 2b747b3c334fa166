import { goTo } from "@/kit/navigation";
import type { Routes } from "@/kit/routes";
import { actions as route } from "@/kit/slices/route";
import { useAppDispatch } from "@/kit/store";
import { useAdHandler } from "@/widgets/hooks/useAdHandler";

/** Gives the function that opens a book's sample video, or says that there is no network. */
export function useOpenVideo() {
  const dispatch = useAppDispatch();
  const { checkNetConnection } = useAdHandler();

  return (video: Routes["VideoFull"]) =>
    void checkNetConnection(() => {
      goTo("VideoFull", video);
      dispatch(route.setRoute("NotRoute"));
    });
}
