import type { Product } from "../catalogue";

/** The sound or the video of a printed book. A book that has both is listed once for each. */
export type KivListItem = {
  code: string;
  type: "voice" | "video";
  slogan: string;
  download_times: number | null;
  public_date: string | null;
  voice_img_url: string | null;
  video_img_url: string | null;
  sub_title_a: string | null;
  sub_title_b: string | null;
  sub_title_c: string | null;
};

/** What queries over `books` select for such an item. */
export const mediaColumns = (type: KivListItem["type"]) =>
  `books.code, '${type}' AS type, slogan, ${type}_download_times AS download_times, public_date,
   voice_img_url, video_img_url, sub_title_a, sub_title_b, sub_title_c`;

/** Such an item in the form that the catalogue's cells take. */
export const mediaProduct = (item: KivListItem): Product => ({
  id: item.code,
  type: item.type,
  destination: "kiv_book",
  name: item.slogan,
  imageUrl: item.voice_img_url ?? undefined,
  video_text: item.slogan,
  video_cover_image: item.video_img_url ?? undefined,
  downloadCount: item.download_times,
  publish: item.public_date ?? undefined,
  sub_title_a: item.sub_title_a ?? undefined,
  sub_title_b: item.sub_title_b ?? undefined,
  sub_title_c: item.sub_title_c ?? undefined,
  filter: { topic: "kiv", tags: null, lang: null },
});
