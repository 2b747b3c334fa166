import { CDCell, VideoProductCell } from "../catalogue/products/MediaCells";
import { PurchasedSmallProductCell } from "../catalogue/products/PictureCells";
import type { ProductCellProps } from "../catalogue/products/cellProps";

/** A disc, a video or a word book, by the product's type. */
export function MediaProductCell(cell: ProductCellProps) {
  switch (cell.product.type) {
    case "voice":
      return <CDCell {...cell} />;
    case "video":
      return <VideoProductCell {...cell} />;
    default:
      return <PurchasedSmallProductCell {...cell} />;
  }
}
