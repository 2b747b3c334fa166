import { attempt } from "@/kit/failure";
import { goBack, replaceWith } from "@/kit/navigation";
import type { Routes } from "@/kit/routes";
import { Book } from "@/data/Book";
import { showPage } from "../press/showPage";

type Advertised = Pick<Routes["VideoFull"], "finishType" | "wordBookCode" | "paramsData">;

/**
 * Where the video of an advertisement leads: it takes the player's place, but for an address.
 * Nothing when the video leads nowhere.
 */
export function leadOn(video: Advertised): (() => void) | undefined {
  const { finishType, wordBookCode, paramsData } = video;
  const bookCode = wordBookCode?.trim();
  switch (finishType) {
    case "navigate_kiv":
      return () =>
        replaceWith("BottomTabKIV", {
          screen: "KIVStack",
          params: { screen: "KIV", params: { currentPage: "newArrival" } },
        });
    case "word_book_detail":
      return bookCode ? () => attempt(showWordBook(bookCode)) : undefined;
    case "kiv_book":
      return bookCode ? () => replaceWith("ShopGuide", { bookCode }) : undefined;
    case "exam":
      return paramsData && typeof paramsData === "object"
        ? () => replaceWith("ExamBookDetailScreen", { bookData: paramsData })
        : undefined;
  }
  if (!paramsData || typeof paramsData !== "string") return undefined;
  switch (finishType) {
    case "promote":
      return () =>
        replaceWith("BottomTab", {
          screen: "HomePage",
          params: { screen: "ThemedActivityScreen", params: { promoteId: paramsData } },
        });
    case "ad_url":
      return () => void showPage(paramsData);
  }
}

async function showWordBook(code: string) {
  const book = (await Book.getBook(code))[0];
  if (book) replaceWith("BookDetail", { data: book });
  else goBack();
}
