import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Press } from "@/widgets/Press";
import { FlatList } from "@/widgets/scrolling";
import type { StyleProp, ViewStyle } from "react-native";
import type { LearningRecordRow } from "@/data/LearningRecord";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { formatText } from "@/i18n/translations";
import { useAlert } from "@/i18n/useAlert";
import { NothingHere } from "@/widgets/NothingHere";
import { RemoteImage } from "@/widgets/pictures/RemoteImage";
import { Text } from "@/widgets/Text";
import { Colors, PageDimensions } from "@/widgets/theme";
import { StandardNeomorph } from "../press/NeomorphButton";
import { CategoryHeader } from "./CategoryHeader";

export type LearnRecordListProps = {
  records: LearningRecordRow[];
  onPress: (pressed: { item: LearningRecordRow; index: number }) => void;
  /** The learner wants the record deleted, and has confirmed it. */
  onLongPress: (item: LearningRecordRow) => void;
  /** "More" shows while there are records. */
  onShowMore?: () => void;
  themeColor?: string;
};

/** Where the learner has studied lately. */
export const LearnRecordList = (props: LearnRecordListProps) => (
  <View>
    <LearnRecordTitle {...props} />
    {props.records.map((item, index) => (
      <LearnRecordRow key={item.id} {...props} item={item} index={index} />
    ))}
  </View>
);

type PageProps = LearnRecordListProps & {
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** What stands above the records. */
  children: ReactNode;
};

/** A page that ends with the same list, and scrolls: however long it is, it opens at once. */
export const LearnRecordPage = ({
  contentContainerStyle,
  children,
  ...props
}: PageProps) => (
  <FlatList
    contentContainerStyle={contentContainerStyle}
    initialNumToRender={3}
    data={props.records}
    keyExtractor={({ id }) => String(id)}
    ListHeaderComponent={
      <>
        {children}
        <LearnRecordTitle {...props} />
      </>
    }
    renderItem={(row) => <LearnRecordRow {...props} {...row} />}
  />
);

function LearnRecordTitle({ records, onShowMore, themeColor }: LearnRecordListProps) {
  const { translations } = useTranslate();

  return (
    <View style={styles.section}>
      <CategoryHeader
        title={translations["Member.PersonInfo.Learn"]}
        themeColor={themeColor}
        onShowMore={records.length > 0 ? onShowMore : undefined}
      />
      {records.length === 0 && (
        <NothingHere text={translations["Learn.LearnScreen.NoHistory"]} />
      )}
    </View>
  );
}

type RowProps = LearnRecordListProps & { item: LearningRecordRow; index: number };

const LearnRecordRow = ({ item, index, records, onPress, onLongPress }: RowProps) => (
  <LearnItem
    item={item}
    click={() => onPress({ item, index })}
    deleteItem={() => onLongPress(item)}
    style={[styles.item, index === records.length - 1 && styles.lastItem]}
  />
);

type ItemProps = {
  item: LearningRecordRow;
  click: () => void;
  /** Called when the learner has confirmed it. */
  deleteItem: () => void;
  style?: StyleProp<ViewStyle>;
};

/** One record: the book, the day and the place in it. */
export function LearnItem({ item, click, deleteItem, style }: ItemProps) {
  const { translations } = useTranslate();
  const alertAction = useAlert();
  const picture = pictureOf(item);

  const askToDelete = () =>
    alertAction({
      title: translations["Alert.Title.Warn"],
      content: translations["Alert.Content.DeleteLearning"],
      cancelPress: null,
      confirmPress: deleteItem,
    });

  return (
    <Press style={[styles.row, style]} onPress={click} onLongPress={askToDelete}>
      {picture ? (
        <StandardNeomorph style={[styles.frame, picture.isDisc && styles.disc]}>
          <RemoteImage
            uri={picture.url}
            resizeMode="cover"
            style={[styles.picture, picture.isDisc && styles.discPicture]}
          />
        </StandardNeomorph>
      ) : null}
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.name}>
          {item.book_name}
        </Text>
        <Text style={styles.place}>
          {translations["Learn.LearnItem.LastUserAt"]}
          {"\n"}
          {item.created_at}
          {placeOf(item, translations["Learn.LearnItem.Page"])}
        </Text>
      </View>
    </Press>
  );
}

function pictureOf({ area, type: media, ...book }: LearningRecordRow) {
  const kind: string = media;
  if (area === "word" || area === "exam") {
    return book.image_url ? { url: book.image_url, isDisc: false } : null;
  }
  if (area !== "kiv") return null;
  if (kind === "voice" && book.voice_img_url) {
    return { url: book.voice_img_url, isDisc: true };
  }
  if (kind === "video" && book.video_img_url) {
    return { url: book.video_img_url, isDisc: false };
  }
  return null;
}

/** What follows the day: the level of a book, or the page and track of a recording. */
function placeOf(record: LearningRecordRow, page: string): string {
  if (record.area === "word" || record.area === "exam") {
    return record.level_name && `, ${record.level_name}`;
  }
  if (record.area !== "kiv") return "";
  const track = String(record.track_number).padStart(2, "0");
  return `,${formatText(page, record.page_number ?? "")},${track}`;
}

const styles = StyleSheet.create({
  section: { paddingTop: 20 },
  item: { marginHorizontal: PageDimensions.horizontalMargin },
  lastItem: { borderBottomWidth: 0 },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 16,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderColor: "white",
  },
  frame: {
    alignItems: "center",
    justifyContent: "center",
    width: 102,
    height: 102,
    borderRadius: 10,
  },
  picture: { width: 95, height: 95, borderRadius: 8 },
  disc: { borderRadius: 51 },
  discPicture: { borderRadius: 47.5 },
  texts: { flex: 1, gap: 8 },
  name: { fontSize: 16, lineHeight: 22, color: Colors.darkText },
  place: { fontSize: 12, lineHeight: 18, color: "#7E7E7E" },
});
