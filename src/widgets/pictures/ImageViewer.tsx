import { StyleSheet } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { PlatformModal } from "../modals/PlatformModal";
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
  return (
    <PlatformModal
      isOpen={isOpen}
      visible={isOpen}
      animationType="fade"
      onRequestClose={onClose}
    >
      <GestureHandlerRootView style={styles.screen}>
        <PictureStrip images={images} startIndex={startIndex} onClose={onClose} />
      </GestureHandlerRootView>
    </PlatformModal>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: constant.BLACK },
});
