import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { useIsFocused } from "@react-navigation/native";
import { useCallback, useState } from "react";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { areaStacks } from "@/kit/routes";
import type { AreaName } from "@/kit/routes";
import { Layers } from "@/platform/modalFocus";
import { outOfSight } from "@/platform/outOfSight";
import { createScreenStack, screenOptions } from "@/platform/screenStack";
import { Colors, constant } from "@/widgets/theme";
import { DebugOverlay } from "./debug";
import { CategoryMenubar } from "./menu/CategoryMenubar";
import { PopupAd } from "./popup/PopupAd";
import { motionOf, screenOf } from "./screens";
import { pageLayout } from "../pageLayout";
import { BottomFabBar } from "./tabBar/BottomFabBar";

const Tab = createBottomTabNavigator();
const Stack = createScreenStack();

/** One of the five areas: its own stack in the first tab, and five tabs that all areas share. */
function tabArea(area: AreaName, tint: string) {
  const tabs = Object.entries<readonly string[]>(areaStacks[area]).map(
    ([name, screens]) => ({
      name,
      component: screens.length > 0 ? stackOf(screens) : Nothing,
    }),
  );

  return function TabArea() {
    const [isMenuOpen, setIsMenuOpen] = useState(false);
    const openMenu = useCallback(() => setIsMenuOpen(true), []);
    const closeMenu = useCallback(() => setIsMenuOpen(false), []);

    return (
      <View style={styles.area}>
        <Layers
          page={
            <Tab.Navigator
              screenOptions={{ headerShown: false }}
              screenLayout={({ children }) => <TabPage>{children}</TabPage>}
              tabBar={(bar) => <BottomFabBar {...bar} tint={tint} openMenu={openMenu} />}
            >
              {tabs.map(({ name, component }) => (
                <Tab.Screen key={name} name={name} component={component} />
              ))}
            </Tab.Navigator>
          }
        >
          {DebugOverlay && <DebugOverlay />}
          <PopupAd isHeldBack={isMenuOpen} />
          <CategoryMenubar show={isMenuOpen} reqClose={closeMenu} />
        </Layers>
      </View>
    );
  };
}

/** A page in a tab. While another tab is in front, the page stays as it is, out of sight. */
function TabPage({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused();
  return (
    <View ref={outOfSight(!isFocused)} style={styles.page}>
      {children}
    </View>
  );
}

function stackOf(screens: readonly string[]) {
  return function AreaStack() {
    return (
      <Stack.Navigator
        screenOptions={screenOptions({ animation: "slide_from_right" })}
        screenLayout={pageLayout}
      >
        {screens.map((name) => (
          <Stack.Screen
            key={name}
            name={name}
            component={screenOf(name)}
            options={screenOptions(motionOf(name))}
          />
        ))}
      </Stack.Navigator>
    );
  };
}

/** The tabs of the shop and of the menu open something else; they never show a screen. */
const Nothing = () => null;

// The tab bar's wave is wider than the screen.
const styles = StyleSheet.create({
  area: { flex: 1, overflow: "hidden" },
  page: { flex: 1 },
});

export const BottomTab = tabArea("BottomTab", Colors.themeColor);
export const BottomTabKIV = tabArea("BottomTabKIV", Colors.kivTheme);
export const BottomTabWord = tabArea("BottomTabWord", constant.LAYER_ONE_BLUE);
export const BottomTabExam = tabArea("BottomTabExam", constant.LAYER_ONE_BLUE);
export const BottomTabConversation = tabArea(
  "BottomTabConversation",
  constant.LAYER_ONE_BLUE,
);
