import { CommonActions, NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, render } from "@testing-library/react-native";
import type { ComponentType } from "react";
import { Provider } from "react-redux";
import type { Store } from "redux";
import { LocalizationProvider } from "@/i18n/LocalizationProvider";
import { navigationRef } from "@/kit/navigation";

const Stack = createNativeStackNavigator();
const Nothing = () => null;

/** Shows a page that is opened with a book's code, here "1", and that other pages can cover. */
export const showBookPage = (Page: ComponentType, store: Store) =>
  render(
    <Provider store={store}>
      <LocalizationProvider>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator>
            <Stack.Screen
              name="ShopGuide"
              component={Page}
              initialParams={{ bookCode: "1" }}
            />
            <Stack.Screen name="Search" component={Nothing} />
          </Stack.Navigator>
        </NavigationContainer>
      </LocalizationProvider>
    </Provider>,
  );

/** The page that is open goes on to another book. */
export const changeBook = (bookCode: string) =>
  act(async () => navigationRef.dispatch(CommonActions.setParams({ bookCode })));
