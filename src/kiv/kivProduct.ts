import { mediaProduct } from "@/data/albums/media";
import type { KivListItem } from "@/data/albums/media";
import type { Product } from "@/data/catalogue";
import { videoCoverOverrideCode, videoCoverOverrideUrl } from "@/data/settings";

/** As the area shows it: one video may have another cover here. */
export function kivProduct(item: KivListItem): Product {
  const product = mediaProduct(item);
  return videoCoverOverrideUrl && item.code === videoCoverOverrideCode
    ? { ...product, video_cover_image: videoCoverOverrideUrl }
    : product;
}
