import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, render, screen } from "@testing-library/react-native";
import { ScreenStackItem } from "react-native-screens";
import { goTo, navigationRef, startOverAt } from "@/kit/navigation";
import { useBackOverPage } from "./useBackOverPage";

const Stack = createNativeStackNavigator();
const Nothing = () => null;

test("an iPhone's swipe back closes what lies over the page, and the app still leaves both", () => {
  const close = jest.fn();
  function Search() {
    useBackOverPage(true, close);
    return null;
  }
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Landing" component={Nothing} />
        <Stack.Screen name="Search" component={Search} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => goTo("Search"));
  const { props: page } = screen.UNSAFE_getAllByType(ScreenStackItem)[1];
  expect(page.preventNativeDismiss).toBe(true);
  act(() => void page.onNativeDismissCancelled({ nativeEvent: { dismissCount: 1 } }));
  expect(close).toHaveBeenCalledTimes(1);
  expect(navigationRef.getCurrentRoute()?.name).toBe("Search");

  act(() => startOverAt("Landing"));
  expect(close).toHaveBeenCalledTimes(1);
  expect(navigationRef.getCurrentRoute()?.name).toBe("Landing");
});

test("the swipe back is that of the tab in front, whatever is open in another one", () => {
  const Tab = createBottomTabNavigator();
  function Replies() {
    useBackOverPage(true);
    return null;
  }
  const Area = () => (
    <Tab.Navigator>
      <Tab.Screen name="Replies" component={Replies} />
      <Tab.Screen name="Words" component={Nothing} />
    </Tab.Navigator>
  );
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Landing" component={Nothing} />
        <Stack.Screen name="Search" component={Area} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const holdsSwipe = () =>
    screen.UNSAFE_getAllByType(ScreenStackItem)[1].props.preventNativeDismiss === true;
  act(() => goTo("Search"));
  expect(holdsSwipe()).toBe(true);
  act(() => navigationRef.navigate("Words"));
  expect(holdsSwipe()).toBe(false);
});
