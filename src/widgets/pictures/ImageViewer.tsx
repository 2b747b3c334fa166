import { useState } from "react";
import { Modal, StyleSheet, useWindowDimensions } from "react-native";
import { FlatList } from "@/widgets/scrolling";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useTopMargin } from "../headers/useTopMargin";
import { useBackWhile } from "../hooks/useBackWhile";
import { Icon } from "../Icon";
import { Press } from "../Press";
import { constant } from "../theme";
import { ZoomablePicture } from "./ZoomablePicture";

type Props = {
  isOpen: boolean;
  /** Web addresses. */
  images: readonly string[];
  /** The picture to begin with. */
  startIndex?: number;
  onClose: () => void;
};

/** Shows pictures over the whole screen, one at a time: swiped through, and enlarged with two fingers. */
export function ImageViewer({ isOpen, images, startIndex = 0, onClose }: Props) {
  const { translations } = useTranslate();
  const { width, height } = useWindowDimensions();
  const [isZoomed, setIsZoomed] = useState(false);
  const top = useTopMargin();
  useBackWhile(isOpen, onClose);

  return (
    <Modal
      visible={isOpen}
      animationType="fade"
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onClose}
    >
      <GestureHandlerRootView style={styles.screen}>
        <FlatList
          data={images}
          horizontal
          pagingEnabled
          scrollEnabled={!isZoomed}
          showsHorizontalScrollIndicator={false}
          initialScrollIndex={startIndex}
          getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
          keyExtractor={(address, index) => `${index} ${address}`}
          renderItem={({ item }) => (
            <ZoomablePicture
              address={item}
              width={width}
              height={height}
              onZoom={setIsZoomed}
              onSwipeAway={onClose}
            />
          )}
        />
        <Press
          accessibilityLabel={translations["Alert.Title.Close"]}
          style={[styles.close, { top }]}
          onPress={onClose}
        >
          <Icon name="x" size={24} color={constant.WHITE} />
        </Press>
      </GestureHandlerRootView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: constant.BLACK },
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
