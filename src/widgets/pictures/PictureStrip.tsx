import { useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useTopMargin } from "../headers/useTopMargin";
import { Icon } from "../Icon";
import { Press } from "../Press";
import { FlatList } from "../scrolling";
import { constant } from "../theme";
import { ZoomablePicture } from "./ZoomablePicture";

type Props = {
  /** Web addresses. */
  images: readonly string[];
  startIndex: number;
  /** How much of the screen a picture may take. */
  share?: number;
  /** A tap anywhere closes it, too. */
  closesOnTap?: boolean;
  onClose: () => void;
};

/** Pictures as large as the screen, one at a time: swiped through, and enlarged with two fingers. */
export function PictureStrip({
  images,
  startIndex,
  share = 1,
  closesOnTap,
  onClose,
}: Props) {
  const { translations } = useTranslate();
  const { width, height } = useWindowDimensions();
  const [isZoomed, setIsZoomed] = useState(false);
  const top = useTopMargin();

  return (
    <>
      <FlatList
        data={images}
        horizontal
        pagingEnabled
        scrollEnabled={!isZoomed}
        showsHorizontalScrollIndicator={false}
        initialScrollIndex={startIndex}
        // Large photos fill a phone's memory: it holds this one and its neighbours.
        initialNumToRender={1}
        windowSize={3}
        getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
        keyExtractor={(address, index) => `${index} ${address}`}
        renderItem={({ item }) => (
          <View style={[styles.page, { width, height }]}>
            <ZoomablePicture
              address={item}
              width={width * share}
              height={height * share}
              onZoom={setIsZoomed}
              onTap={closesOnTap ? onClose : undefined}
              onSwipeAway={onClose}
            />
          </View>
        )}
      />
      <Press
        accessibilityLabel={translations["Alert.Title.Close"]}
        style={[styles.close, { top }]}
        onPress={onClose}
      >
        <Icon name="x" size={24} color={constant.WHITE} />
      </Press>
    </>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: "center", justifyContent: "center" },
  close: {
    position: "absolute",
    right: 12,
    width: 44,
    height: 44,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 22,
    backgroundColor: "rgba(0, 0, 0, 0.5)",
  },
});
