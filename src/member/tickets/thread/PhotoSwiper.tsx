import { useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSpring,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { PlatformModal } from "@/widgets/modals/PlatformModal";
import { PictureStrip } from "@/widgets/pictures/PictureStrip";

type Props = {
  show: boolean;
  setShow: (isShown: boolean) => void;
  /** Web addresses. */
  data: readonly string[];
  beginIndex: number;
};

/** The photos of a thread, floating over it. */
export function PhotoSwiper({ show, setShow, data, beginIndex }: Props) {
  const [isMounted, setIsMounted] = useState(show);
  if (show && !isMounted) setIsMounted(true);
  const mask = useSharedValue(0);
  const photos = useSharedValue(0);

  useEffect(() => {
    if (show) {
      mask.value = withTiming(1, { duration: 400 });
      photos.value = withDelay(60, withSpring(1, { stiffness: 230, damping: 25 }));
      return;
    }
    photos.value = withTiming(0, { duration: 200 });
    mask.value = withTiming(0, { duration: 200 }, (isDone) => {
      if (isDone) scheduleOnRN(setIsMounted, false);
    });
  }, [show, mask, photos]);

  const maskLook = useAnimatedStyle(() => ({ opacity: mask.value }));
  const photosLook = useAnimatedStyle(() => ({
    opacity: interpolate(photos.value, [0.2, 1], [0, 1], "clamp"),
    transform: [{ scale: photos.value }],
  }));
  const close = () => setShow(false);

  return (
    <PlatformModal isOpen={show} visible={isMounted} onRequestClose={close}>
      <GestureHandlerRootView style={styles.screen}>
        <Animated.View style={[styles.mask, maskLook]} />
        <Animated.View style={[styles.screen, photosLook]}>
          <PictureStrip
            images={data}
            startIndex={beginIndex}
            share={0.9}
            closesOnTap
            onClose={close}
          />
        </Animated.View>
      </GestureHandlerRootView>
    </PlatformModal>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  mask: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(0, 0, 0, 0.8)" },
});
