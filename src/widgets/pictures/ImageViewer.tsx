import { Modal, StyleSheet } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { SheetCover } from "@/platform/cover";
import { useBackWhile } from "../hooks/useBackWhile";
import { constant } from "../theme";
import { PictureStrip } from "./PictureStrip";

type Props = {
  isOpen: boolean;
  /** Web addresses. */
  images: readonly string[];
  /** The picture to begin with. */
  startIndex?: number;
  onClose: () => void;
};

/** Shows pictures over the whole screen. */
export function ImageViewer({ isOpen, images, startIndex = 0, onClose }: Props) {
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
        <PictureStrip images={images} startIndex={startIndex} onClose={onClose} />
        <SheetCover isOpen={isOpen} />
      </GestureHandlerRootView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: constant.BLACK },
});
