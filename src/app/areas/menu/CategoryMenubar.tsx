import { useCallback, useEffect, useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { SafeAreaView } from "react-native-safe-area-context";
import { scheduleOnRN } from "react-native-worklets";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { SheetCover } from "@/platform/cover";
import { useModalFocus } from "@/platform/modalFocus";
import { BackText } from "@/widgets/headers/BackText";
import { useBackOverPage } from "@/widgets/hooks/useBackOverPage";
import { Press } from "@/widgets/Press";
import { Colors, constant } from "@/widgets/theme";
import { CategoryColumn } from "./CategoryColumn";
import { EntryList } from "./EntryList";
import { easing } from "./look";
import type { MenuNode } from "./tree";
import { useMenuItemPress } from "./useMenuItemPress";
import { useMenuTree } from "./useMenuTree";

type Props = { show: boolean; reqClose: () => void };

/** The panel of categories. It comes back as it was left, for as long as its area lives. */
export function CategoryMenubar({ show, reqClose }: Props) {
  const tree = useMenuTree();
  const openItem = useMenuItemPress();
  const { translations } = useTranslate();
  const { isMounted, mask, panel } = useSlide(show);
  const [focusIndex, setFocusIndex] = useState(0);
  const [expandedIndex, setExpandedIndex] = useState(-1);
  const cursor = useSharedValue(0);
  const layer = useModalFocus(show);

  useBackOverPage(show, reqClose);

  const focusCategory = (index: number) => {
    if (index === focusIndex) return;
    setFocusIndex(index);
    setExpandedIndex(-1);
  };
  const press = ({ id, callback }: MenuNode) => {
    if (!callback) return;
    openItem(id);
    reqClose();
  };

  if (!isMounted) return null;
  return (
    <View
      {...layer}
      role="dialog"
      accessibilityLabel={translations["Components.Class.EnterBtn"]}
      style={styles.area}
    >
      <SheetCover isOpen={show}>
        <Animated.View style={[styles.mask, mask]}>
          <Press aria-hidden style={styles.fill} onPress={reqClose} />
        </Animated.View>
        <Animated.View style={[styles.panel, panel]}>
          <SafeAreaView style={styles.fill}>
            <BackText color={Colors.darkText} style={styles.back} onPress={reqClose} />
            <View style={styles.columns}>
              <CategoryColumn
                nodes={tree}
                cursor={cursor}
                focusIndex={focusIndex}
                onFocus={focusCategory}
                onPress={press}
              />
              <EntryList
                key={focusIndex}
                nodes={tree[focusIndex].childs ?? []}
                expandedIndex={expandedIndex}
                onExpand={setExpandedIndex}
                onPress={press}
              />
            </View>
          </SafeAreaView>
        </Animated.View>
      </SheetCover>
    </View>
  );
}

/** Slides the panel in and out. It stays mounted until it has left the screen. */
function useSlide(show: boolean) {
  const { width } = useWindowDimensions();
  const [isMounted, setIsMounted] = useState(false);
  const openness = useSharedValue(0);
  const unmount = useCallback(() => setIsMounted(false), []);
  if (show && !isMounted) setIsMounted(true);

  useEffect(() => {
    openness.set(
      withTiming(show ? 1 : 0, { duration: show ? 400 : 200, easing }, (isDone) => {
        if (isDone && !show) scheduleOnRN(unmount);
      }),
    );
  }, [openness, show, unmount]);

  return {
    isMounted,
    mask: useAnimatedStyle(() => ({ opacity: openness.get() })),
    panel: useAnimatedStyle(() => ({
      transform: [{ translateX: width * (1 - openness.get()) }],
    })),
  };
}

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, overflow: "hidden", zIndex: 1000 },
  mask: { ...StyleSheet.absoluteFill, backgroundColor: "#2525258c" },
  panel: {
    position: "absolute",
    top: 0,
    bottom: 0,
    right: 0,
    width: "88%",
    borderTopLeftRadius: 24,
    borderBottomLeftRadius: 24,
    backgroundColor: constant.WHITE,
  },
  fill: { flex: 1 },
  back: { paddingHorizontal: 16 },
  columns: { flex: 1, flexDirection: "row" },
});
