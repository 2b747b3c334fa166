import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { render } from "@testing-library/react-native";
import type { ComponentType } from "react";
import { Provider } from "react-redux";
import type { Store } from "redux";
import { LocalizationProvider } from "@/i18n/LocalizationProvider";
import { navigationRef } from "@/kit/navigation";

const Stack = createNativeStackNavigator();

/** A page that only covers others. */
export const Nothing = () => null;

/** Opens the first of these pages, with its params. The others can be opened over it, by their names. */
export const showPages = (
  store: Store,
  pages: Record<string, ComponentType>,
  params?: object,
) =>
  render(
    <Provider store={store}>
      <LocalizationProvider>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator>
            {Object.entries(pages).map(([name, Page], place) => (
              <Stack.Screen
                key={name}
                name={name}
                component={Page}
                initialParams={place === 0 ? params : undefined}
              />
            ))}
          </Stack.Navigator>
        </NavigationContainer>
      </LocalizationProvider>
    </Provider>,
  );
