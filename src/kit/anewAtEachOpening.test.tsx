import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { useState } from "react";
import { Text } from "react-native";
import { anewAtEachOpening } from "./anewAtEachOpening";
import { goBack, goTo, navigationRef } from "./navigation";
import { useParams } from "./useParams";

const Stack = createNativeStackNavigator();

const List = anewAtEachOpening(function List() {
  const { contentsCode } = useParams<"SentenceList">();
  const [count, setCount] = useState(0);
  return <Text onPress={() => setCount(count + 1)}>{`${contentsCode}: ${count}`}</Text>;
});

const Nothing = () => null;

test("a list that is asked for again forgets what was done in it; a visit elsewhere changes nothing", () => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen
          name="SentenceList"
          component={List}
          initialParams={{ contentsCode: "01" }}
        />
        <Stack.Screen name="Search" component={Nothing} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const open = (contentsCode: string) =>
    act(() => goTo("SentenceList", { contentsCode }));

  open("02");
  fireEvent.press(screen.getByText("02: 0"));
  act(() => goTo("Search"));
  act(() => void goBack());
  screen.getByText("02: 1");

  act(() => goTo("Search"));
  open("02");
  screen.getByText("02: 0");
});
