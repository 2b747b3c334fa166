import { useEffect, useEffectEvent, useState } from "react";
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import type { StyleProp, ViewStyle } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import type { AnimatedStyle } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { scheduleOnRN } from "react-native-worklets";
import { KeyBoardAvoidingWrapper } from "../KeyBoardAvoidingWrapper";
import { Press } from "../Press";
import { PlatformModal } from "./PlatformModal";

type Props = {
  isOpen: boolean;
  /**
   * Runs on Back and on a press beside the sheet. Without it, only the sheet's own content can close it.
   */
  onClose?: () => void;
  /** Runs when the sheet has left the screen. */
  onHidden?: () => void;
  /** Off: a press beside the sheet does nothing. */
  closesBeside?: boolean;
  /** "bottom": as wide as the screen, rising from its lower edge. */
  place?: "middle" | "bottom";
  /** The sheet comes and goes empty, which spares slow phones the drawing of its content. */
  hidesContentInMotion?: boolean;
  /** What a screen reader calls it. */
  accessibilityLabel: string;
  style?: StyleProp<AnimatedStyle<ViewStyle>>;
  children: ReactNode;
  /**
   * Another sheet that opens from this one. Among the `children` it would have only this sheet's
   * room, not the whole screen.
   */
  over?: ReactNode;
};

const duration = 300;

/**
 * Lays its content over the darkened screen, above the keyboard. All dialogs and pickers are made of
 * it.
 */
export function Sheet({
  isOpen,
  onClose,
  onHidden,
  closesBeside = true,
  place = "middle",
  hidesContentInMotion,
  accessibilityLabel,
  style,
  children,
  over,
}: Props) {
  const { isMounted, backdrop, sheet, content } = useEntrance(isOpen, place);
  const { top } = useSafeAreaInsets();

  const tellHidden = useEffectEvent(() => onHidden?.());
  useEffect(() => {
    if (isMounted) return () => tellHidden();
  }, [isMounted]);

  return (
    <PlatformModal
      isOpen={isOpen}
      visible={isMounted}
      accessibilityLabel={accessibilityLabel}
      onRequestClose={onClose}
    >
      <GestureHandlerRootView style={styles.screen}>
        <Animated.View style={[styles.backdrop, backdrop]}>
          <Press
            aria-hidden
            style={styles.screen}
            onPress={closesBeside ? onClose : undefined}
          />
        </Animated.View>
        <KeyBoardAvoidingWrapper
          style={[
            styles.frame,
            place === "bottom" ? [styles.bottom, { paddingTop: top }] : styles.middle,
          ]}
        >
          <Animated.View style={[styles.sheet, style, sheet]}>
            {hidesContentInMotion ? (
              <Animated.View style={[styles.screen, content]}>{children}</Animated.View>
            ) : (
              children
            )}
          </Animated.View>
        </KeyBoardAvoidingWrapper>
      </GestureHandlerRootView>
      {over}
    </PlatformModal>
  );
}

/** Keeps the sheet on view until it has left. */
function useEntrance(isOpen: boolean, place: "middle" | "bottom") {
  const [isMounted, setIsMounted] = useState(isOpen);
  const shown = useSharedValue(0);
  if (isOpen && !isMounted) setIsMounted(true);

  useEffect(() => {
    shown.value = withTiming(isOpen ? 1 : 0, { duration }, (isDone) => {
      if (isDone && !isOpen) scheduleOnRN(setIsMounted, false);
    });
  }, [isOpen, shown]);

  const backdrop = useAnimatedStyle(() => ({ opacity: shown.value }));
  const sheet = useAnimatedStyle(() =>
    place === "bottom"
      ? { transform: [{ translateY: `${(1 - shown.value) * 100}%` }] }
      : { opacity: shown.value, transform: [{ scale: 0.95 + shown.value * 0.05 }] },
  );
  const content = useAnimatedStyle(() => ({
    opacity: interpolate(shown.value, [0.95, 1], [0, 1], "clamp"),
  }));
  return { isMounted, backdrop, sheet, content };
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(0, 0, 0, 0.6)" },
  frame: { flex: 1, pointerEvents: "box-none" },
  sheet: { flexShrink: 1 },
  bottom: { justifyContent: "flex-end" },
  middle: { justifyContent: "center", marginHorizontal: "5%" },
});
