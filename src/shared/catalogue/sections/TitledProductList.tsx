import { StyleSheet, View } from "react-native";
import type { TopicContent } from "@/data/catalogue";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useRoomAcross } from "@/widgets/DeviceDimensions";
import { isArrayWithValue } from "@/widgets/isArrayWithValue";
import type { ProductCellProps } from "../products/cellProps";
import HorizontalProductList from "../products/HorizontalProductList";
import { ProductDisplayType } from "../products/productSizes";
import type { DisplayType } from "../products/productSizes";
import { ShortVideoCell } from "../videos/VideoCells";
import { CategoryHeader, MoreButton } from "./CategoryHeader";
import { LogoFlagHeader } from "./LogoFlagHeader";

type Props = {
  title: string;
  /** Adds a "More" to the title row. */
  onHeaderShowMore?: () => void;
  contents: TopicContent[];
  /** Told of every "More" below the title row. */
  onContentShowMore?: (topicId?: string) => void;
  displayType?: Exclude<DisplayType, "video">;
  showItemIndex?: boolean;
  themeColor?: string;
} & Pick<ProductCellProps, "onProductPress" | "onProductPressOverride">;

/** A section with a row of products, or several, for each topic. */
export const TitledProductList = ({
  title,
  onHeaderShowMore,
  contents,
  ...topic
}: Props) => (
  <View style={styles.section}>
    <CategoryHeader
      title={title}
      themeColor={topic.themeColor}
      onShowMore={onHeaderShowMore}
    />
    {contents.map((content, index) => (
      <Topic key={index} {...topic} content={content} />
    ))}
  </View>
);

type TopicProps = Omit<Props, "title" | "contents"> & { content: TopicContent };

function Topic({
  content: { topic, headerMoreToShow, moreProductToShow, banner, products, cds },
  onContentShowMore,
  displayType = ProductDisplayType.large,
  ...row
}: TopicProps) {
  const hasProducts = isArrayWithValue(products);
  const hasCds = isArrayWithValue(cds);
  const showMore = () => onContentShowMore?.(topic?.id);
  const width = useRoomAcross() * 0.9;

  return (
    <View style={styles.topic}>
      {topic && (hasProducts || hasCds) && (
        <View style={styles.label}>
          <LogoFlagHeader text={topic.name} themeColor={row.themeColor} />
          {headerMoreToShow && <MoreButton onPress={showMore} />}
        </View>
      )}
      <ShortVideoCell videoItem={banner} style={[styles.video, { width }]} />
      {hasProducts && (
        <HorizontalProductList
          {...row}
          displayType={displayType}
          products={products}
          moreToShow={moreProductToShow}
          onShowMore={showMore}
        />
      )}
      {hasCds && (
        <HorizontalProductList
          {...row}
          displayType={ProductDisplayType.cd}
          products={cds}
          moreToShow={moreProductToShow}
          onShowMore={showMore}
        />
      )}
    </View>
  );
}

type PresetProps = Pick<Props, "onContentShowMore" | "themeColor" | "onProductPress"> & {
  contents?: TopicContent[] | null;
};

/** What is new: large covers. */
export function NewArrivalList({
  contents,
  ...list
}: PresetProps & Pick<Props, "onHeaderShowMore">) {
  const { translations } = useTranslate();

  return (
    <TitledProductList
      {...list}
      title={translations["Homepage.NewArrival.Title"]}
      contents={Array.isArray(contents) ? contents : []}
    />
  );
}

/** Books by study language: small covers. */
export function ProductOverviewList({ contents, ...list }: PresetProps) {
  const { translations } = useTranslate();

  return (
    <TitledProductList
      {...list}
      title={translations["Homepage.ProductOverview.Title"]}
      contents={contents ?? []}
      displayType={ProductDisplayType.small}
    />
  );
}

/** What is fetched most: small covers with their rank. */
export function TopChartsList({
  contents,
  onShowMore,
  themeColor,
}: Pick<PresetProps, "contents" | "themeColor"> & {
  onShowMore?: Props["onContentShowMore"];
}) {
  const { translations } = useTranslate();

  return (
    <TitledProductList
      title={translations["Homepage.TopCharts.Title"]}
      contents={contents ?? []}
      displayType={ProductDisplayType.small}
      showItemIndex
      themeColor={themeColor}
      onContentShowMore={onShowMore}
    />
  );
}

const styles = StyleSheet.create({
  section: { paddingTop: 20 },
  topic: { paddingTop: 14 },
  label: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 12,
    marginHorizontal: "5%",
    marginBottom: 5,
  },
  video: { marginHorizontal: "5%" },
});
