import { pageDimensionsOf } from "@/widgets/theme";

/** How a product is drawn. */
export const ProductDisplayType = {
  large: "product-large-cell",
  small: "product-small-cell",
  /** In the learner's library: the name alone. */
  smallPurchased: "product-small-purchased-cell",
  cd: "cd",
  video: "video",
} as const;

export type DisplayType = (typeof ProductDisplayType)[keyof typeof ProductDisplayType];

/** Sizes for a screen 375 points wide. */
export const SPEC = {
  [ProductDisplayType.large]: { width: 274.2, descriptionHeight: 63, padding: 6 },
  [ProductDisplayType.small]: { width: 165.44, descriptionHeight: 55, padding: 3.18 },
  [ProductDisplayType.smallPurchased]: {
    width: 165.44,
    descriptionHeight: 21.5,
    padding: 3.18,
  },
  [ProductDisplayType.cd]: { width: 167, descriptionHeight: 38, padding: 6.5 },
  /** A cell counts its picture as a square. A video's still is lower, which leaves room above it. */
  [ProductDisplayType.video]: { width: 167, descriptionHeight: 88, padding: 6.5 },
} as const;

/** Width to height of a video's still. */
export const stillRatio = 343 / 255;

/** The height of a cell: a square picture, and its description below. */
export const itemHeightForWidth = (width: number, type: DisplayType): number =>
  width + SPEC[type].descriptionHeight;

/** A cell in a row that scrolls sideways. */
export function getDimension(type: Exclude<DisplayType, "video">, screenWidth: number) {
  const { contentWidth, multiplier } = pageDimensionsOf({
    ScreenWidth: screenWidth,
    ScreenHeight: 0,
  });
  const half = (contentWidth - 12 * multiplier) / 2;
  const [width, gap] = {
    [ProductDisplayType.large]: [SPEC[ProductDisplayType.large].width * multiplier, 20.8],
    [ProductDisplayType.small]: [half, 12],
    [ProductDisplayType.smallPurchased]: [half, 12],
    [ProductDisplayType.cd]: [SPEC[ProductDisplayType.cd].width * multiplier, 1],
  }[type];
  return {
    width,
    height: itemHeightForWidth(width, type),
    marginRight: gap * multiplier,
  };
}

/** A cell in a grid. */
export function itemWidth(
  columns: number,
  type: DisplayType,
  screenWidth: number,
): number {
  const { contentWidth, multiplier } = pageDimensionsOf({
    ScreenWidth: screenWidth,
    ScreenHeight: 0,
  });
  const frame = type === ProductDisplayType.cd ? 10 : 0;
  return (contentWidth - (columns - 1) * 12 * multiplier - frame) / columns;
}
