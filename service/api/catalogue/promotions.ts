/*
 * Turns promotions and videos into the banner, slide and clip entries of the home pages. Both
 * kinds of picture get their destination from targetOf, which looks a promoted book up in the
 * catalogue of the request, so its product comes in the language of the page.
 */
import { videos } from "../../content/catalogue/home";
import type { Promotion } from "../../content/catalogue/promotions";
import { videoCaptions } from "../../content/catalogue/promotions";
import type { VideoRow } from "../../content/catalogue/tables";
import type { Language } from "../../content/catalogue/translations";
import { addresses, type Catalogue } from "./products";

/** Exams and conversations open from their whole record, anything else from a code. */
function targetOf({ target }: Promotion, catalogue: Catalogue) {
  if ("activity" in target) {
    return { destination: "promote", paramsData: target.activity };
  }
  // Codes are matched against books that are out, so a promoted book must be neither hidden nor
  // still to come: the next statement reads the first hit.
  const [product] = catalogue.products((book) => book.code === target.book);
  return product.destination === "word"
    ? { destination: "word_book", paramsData: product.id }
    : {
        destination: product.destination,
        paramsData: product.destination === "kiv_book" ? product.id : product,
      };
}

/** Pictures that stand in the page. Flat ones are long and low. */
export const bannerItems = (
  shape: "wide" | "flat",
  promotions: Promotion[],
  catalogue: Catalogue,
) =>
  promotions.map((promotion, index) => ({
    id: index + 1,
    imageUrl: addresses.picture(`promotions/${shape}/${promotion.picture}`),
    ...targetOf(promotion, catalogue),
  }));

/** Slides of a tab's header. */
export const headerBanners = (promotions: Promotion[], catalogue: Catalogue) =>
  promotions.map((promotion) => {
    // A slide carries a code or activity in banner_url. When the target is a whole product,
    // banner_url is empty and the product goes along as paramsData.
    const { destination, paramsData } = targetOf(promotion, catalogue);
    return {
      banner_img_url: addresses.picture(`promotions/header/${promotion.picture}`),
      destination,
      time_gap: 6,
      ...(typeof paramsData === "string"
        ? { banner_url: paramsData }
        : { banner_url: "", paramsData }),
    };
  });

export const videoItems = (location: VideoRow["location"], language: Language) =>
  videos(addresses)
    .filter((video) => video.location === location)
    .map((video) => {
      // Cuts the address down to the bare file name, the key of the captions: "clips/tea.mp4"
      // becomes "tea". The g flag lets both ends be cut in one pass. A video without a caption in
      // this language keeps its own text.
      const name = video.video_url.replace(/^.*\/|\.mp4$/g, "");
      return {
        video_title: video.video_title,
        video_text: videoCaptions[name]?.[language] ?? video.video_text,
        video_url: video.video_url,
        video_cover_image: video.video_cover_image,
        playtime: video.playtime,
        finish_type: video.finish_type,
        finish_value: video.finish_value ?? "",
        book_code: video.book_code ?? "",
        paramsData: null,
      };
    });
