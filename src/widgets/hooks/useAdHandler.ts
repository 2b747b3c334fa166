import { openWordBook } from "@/kit/openWordBook";
import type { KnownWordBook } from "@/kit/routes";
import { addLogs } from "@/data/client/device";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useAlert } from "@/i18n/useAlert";
import { currentNetwork } from "@/platform/network";

/** Answers a tap on an advertisement or a product that stands for a word book. */
export function useAdHandler() {
  const { translations } = useTranslate();
  const alertAction = useAlert();

  /** Runs the action when the internet can be reached; otherwise says so, then the fallback. */
  const checkNetConnection = async (action: () => void, fallback?: () => void) => {
    if ((await currentNetwork()).isReachable) return action();
    alertAction({
      title: translations["Alert.Title.Error"],
      content: translations["Alert.Content.LoginContent2"],
      confirmPress: fallback,
    });
  };

  return { checkNetConnection, openAdvertisedWordBook };
}

const openAdvertisedWordBook = (book: KnownWordBook) =>
  openWordBook(book, {
    backToPage: true,
    report: (isInstalled) => {
      if (isInstalled) return;
      void addLogs({
        endpoint: "useAdHandler_openAdvertisedWordBook",
        request_body: `download of bookTitle: ${book.slogan}, bookCode: ${book.code}`,
      });
    },
  });
