import type { ReactElement, ReactNode } from "react";
import { Image, StyleSheet } from "react-native";
import closePicture from "@/assets/screen/Homepage/all_icon_cancel.png";
import { useTranslate } from "@/i18n/LocalizationProvider";
import DeviceDimensions from "@/widgets/DeviceDimensions";
import { Sheet } from "@/widgets/modals/Sheet";
import { LoadingIndicator } from "@/widgets/loaders/LoadingIndicator";
import { NothingHere } from "@/widgets/NothingHere";
import { Press } from "@/widgets/Press";
import { FlatList } from "@/widgets/scrolling";
import { Text } from "@/widgets/Text";
import { Colors, space, type } from "@/widgets/theme";

type Props<Item> = {
  isOpen: boolean;
  onClose: () => void;
  closesBeside?: boolean;
  /** The book. */
  title: string;
  /** None while they load, and when they can't be read. */
  items?: Item[];
  /** Says that they can't be read. */
  failure?: ReactElement | null;
  keyOf: (item: Item) => string;
  renderItem: (item: Item) => ReactNode;
  /** Stands below the list. */
  children?: ReactNode;
  over?: ReactNode;
};

/** What the learner marked in one book. */
export function FavoriteSheet<Item>({
  isOpen,
  onClose,
  closesBeside,
  title,
  items,
  failure,
  keyOf,
  renderItem,
  children,
  over,
}: Props<Item>) {
  const { translations } = useTranslate();

  return (
    <Sheet
      isOpen={isOpen}
      onClose={onClose}
      closesBeside={closesBeside}
      accessibilityLabel={title}
      style={styles.sheet}
      over={over}
    >
      <Text accessibilityRole="header" numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      <FlatList
        data={items}
        keyExtractor={keyOf}
        initialNumToRender={3}
        windowSize={3}
        style={styles.list}
        ListEmptyComponent={
          items ? (
            <NothingHere text={translations["Favorite.Content.NullInBook"]} />
          ) : (
            failure || <LoadingIndicator containerStyle={styles.loading} />
          )
        }
        renderItem={({ item }) => <>{renderItem(item)}</>}
      />
      {children}
      <Press
        accessibilityLabel={translations["Alert.Title.Close"]}
        hitSlop={10}
        style={styles.close}
        onPress={onClose}
      >
        <Image source={closePicture} />
      </Press>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  sheet: {
    height: DeviceDimensions.ScreenHeight * 0.89,
    paddingTop: space.md,
    borderRadius: 8,
    backgroundColor: "#F5F6F6",
  },
  title: {
    ...type.fs16B,
    lineHeight: 24,
    minHeight: 32,
    paddingHorizontal: 48,
    textAlign: "center",
    color: Colors.darkText,
  },
  list: { flex: 1 },
  loading: { flexGrow: 1, minHeight: 200 },
  close: { position: "absolute", top: 14, right: 12 },
});
