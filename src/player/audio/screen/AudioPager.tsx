import { useState } from "react";
import { useAppDispatch, useAppSelector } from "@/kit/store";
import { PageBar } from "../../pages/PageBar";
import { selectKiv } from "../selectors";
import { actions as kiv } from "../state";
import { TimerNotice } from "./TimerNotice";

/**
 * Turns the pages of the book's sound, which pauses while the learner looks through the list of pages.
 */
export function AudioPager() {
  const dispatch = useAppDispatch();
  const { albums, book, version, page, playing } = useAppSelector(selectKiv);
  const [playsOn, setPlaysOn] = useState(false);

  return (
    <PageBar
      albums={[
        { version: "AAA", name: book?.sub_title_a, pages: albums.AAA },
        { version: "ABA", name: book?.sub_title_b, pages: albums.ABA },
        { version: "ACA", name: book?.sub_title_c, pages: albums.ACA },
      ]}
      version={version}
      page={page}
      onPreviousPage={() => dispatch(kiv.previousPage())}
      onNextPage={() => dispatch(kiv.nextPage())}
      onOpen={() => {
        setPlaysOn(playing);
        if (playing) dispatch(kiv.stopAudioPlay());
      }}
      onGoBack={() => {
        if (playsOn) dispatch(kiv.startAudioPlay());
      }}
      onSetPage={(chosen, chosenPage) => dispatch(kiv.setPage(chosen, chosenPage))}
      notice={<TimerNotice />}
    />
  );
}
