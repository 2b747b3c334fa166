/*
 * Draws the tab bar in layers and passes its presses on. The coloured circles come first, the
 * white wave covers them except in its notch, and the row of buttons lies on top to take the
 * touches. The index in the navigation state decides which circle rises, which button makes way
 * and where the notch goes. A press goes through useTabPress, and a long press is sent out as a
 * navigation event.
 */
import type { BottomTabBarProps } from "@react-navigation/bottom-tabs";
import { useCallback, useEffect } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import Svg, { Path } from "react-native-svg";
import { useAppDispatch, useAppSelector } from "@/kit/store";
import { actions as homepage } from "@/home/page/state";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { Colors, constant } from "@/widgets/theme";
import { BarButton } from "./BarButton";
import { lookOf } from "./looks";
import { TabBarButton } from "./TabBarButton";
import {
  canvasWidth,
  getTabShape,
  notchOffset,
  notchWidth,
  TAB_BAR_HEIGHT,
} from "./tabShape";
import { useSpring } from "./useSpring";
import { useTabPress } from "./useTabPress";

/**
 * The tint colours the circles, and openMenu runs when the SliderStack tab is pressed, in place of
 * a change of tab.
 */
type Props = BottomTabBarProps & { tint: string; openMenu: () => void };

/** The tab bar of every area: a wave runs along it to the focused tab. */
export function BottomFabBar({ state, navigation, insets, tint, openMenu }: Props) {
  const { translations } = useTranslate();
  const dispatch = useAppDispatch();
  // This stays the same function while navigation, openMenu and the login check do, so an openMenu
  // created anew on each render would make every BarButton render again.
  const pressTab = useTabPress(navigation, openMenu);
  const holdTab = useCallback(
    (target: string) => void navigation.emit({ type: "tabLongPress", target }),
    [navigation],
  );
  // The look is found by the route's name, while the key identifies the route in lists and events.
  const tabs = state.routes.map(({ key, name }, index) => ({
    key,
    focused: index === state.index,
    ...lookOf(name),
  }));

  // Runs on mount and again when the focused index changes; a render with the same index
  // dispatches nothing.
  useEffect(() => {
    dispatch(homepage.fetchPopupAd());
  }, [dispatch, state.index]);

  // The order of these children is their order of drawing. Both rows divide the width evenly, so a
  // circle and its button share a column. The margin lifts the bar by the bottom inset, and the
  // white strip fills the gap this leaves.
  return (
    <View style={[styles.bar, { marginBottom: insets.bottom }]}>
      <View style={styles.row}>
        {tabs.map(({ key, focused, focusedPicture }) => (
          <View key={key} style={styles.tab}>
            <TabBarButton focused={focused} color={tint} picture={focusedPicture} />
          </View>
        ))}
      </View>
      <Wave tabCount={tabs.length} focusedIndex={state.index} />
      <View style={[styles.belowBar, { height: insets.bottom }]} />
      <View style={styles.row}>
        {tabs.map(({ key, focused, labelKey, picture }) => (
          <BarButton
            key={key}
            tabKey={key}
            label={translations[labelKey]}
            picture={picture}
            focused={focused}
            onPress={pressTab}
            onLongPress={holdTab}
          />
        ))}
      </View>
    </View>
  );
}

type WaveProps = { tabCount: number; focusedIndex: number };

/** The bar's white surface. It moves as a whole, so that its notch reaches the focused tab. */
function Wave({ tabCount, focusedIndex }: WaveProps) {
  const { width } = useWindowDimensions();
  const disableAnimation = useAppSelector((state) => state.tabBar.disableAnimation);
  // For a bar 390 wide with six tabs and index 2, the offset is -390 + 130 - 22.5 = -282.5. The
  // notch's middle, at 445 on the canvas, then lands on 162.5, the middle of the third tab.
  const offset = useSpring(notchOffset(width, tabCount, focusedIndex), disableAnimation);
  const place = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));

  // The outline must cover the bar at both ends of its travel. In a bar 390 wide with six tabs it
  // ends at 819, and above the first tab it is moved by -412.5, which leaves its right end at
  // 406.5, still past the edge.
  return (
    <Animated.View style={[styles.wave, place]}>
      <Svg width={canvasWidth(width)} height={TAB_BAR_HEIGHT} aria-hidden>
        <Path
          d={getTabShape(width, TAB_BAR_HEIGHT, notchWidth, TAB_BAR_HEIGHT)}
          fill={constant.WHITE}
        />
      </Svg>
    </Animated.View>
  );
}

/**
 * The wave is pinned to the left edge because notchOffset counts from there.
 */
const styles = StyleSheet.create({
  bar: { height: TAB_BAR_HEIGHT, backgroundColor: Colors.background },
  row: { ...StyleSheet.absoluteFill, flexDirection: "row" },
  tab: { flex: 1, alignItems: "center", justifyContent: "center" },
  wave: { position: "absolute", top: 0, left: 0 },
  belowBar: {
    position: "absolute",
    top: TAB_BAR_HEIGHT,
    width: "100%",
    backgroundColor: constant.WHITE,
  },
});
