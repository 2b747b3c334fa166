/*
 * Compares the running app version with the one stored at the last rating request, and asks the
 * system for a review when none is stored or the running one is larger. Without a request due or
 * available, control falls through to the store page, or to a toast.
 */
import { appStoreAddress } from "@/data/settings";
import { openAddress } from "@/platform/addresses";
import { deviceFacts } from "@/platform/device";
import { readValue, writeValue } from "@/platform/keyValue";
import { log } from "@/platform/log";
import { storeReview } from "@/platform/storeReview";
import { showToast } from "@/widgets/Toast";
import { isVersionLarger } from "./isVersionLarger";

const ratedVersionKey = "inAppReviewVersion";

/** Asks for a rating once in each version of the app. Otherwise it shows the app's page in the store. */
export async function recommend() {
  const { appVersion } = deviceFacts();
  const rated = await readValue(ratedVersionKey);
  const isDue = !rated || isVersionLarger(appVersion, rated) === true;
  if (isDue && (await storeReview.isAvailable())) {
    try {
      await storeReview.request();
      // Stored only after the request has resolved: one that throws leaves the version unmarked,
      // so the next call asks again.
      await writeValue(ratedVersionKey, appVersion);
    } catch (error) {
      log.warn("review", error);
    }
  } else if (!storeReview.hasStore) {
    showToast("Review Not Supported");
  } else if (!(await openAddress(appStoreAddress))) {
    showToast("Link Not Supported");
  }
}
