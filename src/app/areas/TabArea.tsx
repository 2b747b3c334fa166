import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { areaStacks } from "@/app/kit/routes";
import type { AreaName } from "@/app/kit/routes";
import { screenOf } from "./screens";

const Tab = createBottomTabNavigator();
const Stack = createNativeStackNavigator();

/** One of the five areas: its own stack in the first tab, and five tabs that all areas share. */
function tabArea(area: AreaName) {
  const tabs = Object.entries<readonly string[]>(areaStacks[area]).map(([name, screens]) => ({
    name,
    component: screens.length > 0 ? stackOf(screens) : Nothing,
  }));

  return function TabArea() {
    return (
      <Tab.Navigator screenOptions={{ headerShown: false }}>
        {tabs.map(({ name, component }) => (
          <Tab.Screen key={name} name={name} component={component} />
        ))}
      </Tab.Navigator>
    );
  };
}

function stackOf(screens: readonly string[]) {
  return function AreaStack() {
    return (
      <Stack.Navigator
        screenOptions={{ headerShown: false, animation: "slide_from_right" }}
      >
        {screens.map((name) => (
          <Stack.Screen key={name} name={name} component={screenOf(name)} />
        ))}
      </Stack.Navigator>
    );
  };
}

/** The tabs of the shop and of the menu open something else; they never show a screen. */
const Nothing = () => null;

export const BottomTab = tabArea("BottomTab");
export const BottomTabKIV = tabArea("BottomTabKIV");
export const BottomTabWord = tabArea("BottomTabWord");
export const BottomTabExam = tabArea("BottomTabExam");
export const BottomTabConversation = tabArea("BottomTabConversation");
