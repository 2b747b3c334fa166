import { attempt } from "@/kit/failure";
import { goTo } from "@/kit/navigation";
import { useAppDispatch } from "@/kit/store";
import { Book } from "@/data/Book";
import type { Advertisement } from "@/data/Homepage";
import { actions as homepage } from "@/home/page/state";
import { openAddress } from "@/platform/addresses";
import { useAdHandler } from "@/widgets/hooks/useAdHandler";

/** Leads to what a popup advertisement is about. */
export function useOpenAd() {
  const dispatch = useAppDispatch();
  const { checkNetConnection, openAdvertisedWordBook } = useAdHandler();
  const showAgain = () => dispatch(homepage.updateState({ alreadyPopupAd: false }));

  return async ({ destination, params }: Advertisement) => {
    switch (destination) {
      case "word_book": {
        const book = params ? (await Book.getBook(params))[0] : undefined;
        return checkNetConnection(
          () => book && attempt(openAdvertisedWordBook(book)),
          showAgain,
        );
      }
      case "kiv_book":
        return params && goTo("ShopGuide", { bookCode: params });
      case "ad_url":
        return params && /^https?:/i.test(params) && openAddress(params);
      case "word_new_arrival":
        return goTo("Word", { currentPage: "newArrival" });
      case "word_study_method":
        return goTo("StudyMethodScreen");
    }
  };
}
