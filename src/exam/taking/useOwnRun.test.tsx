import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, render } from "@testing-library/react-native";
import { Provider } from "react-redux";
import { createStore } from "redux";
import { rootReducer } from "@/app/store";
import { goBack, goTo, navigationRef } from "@/kit/navigation";
import { openEarlierResult } from "./openRun";
import { actions } from "./state";
import { useOwnRun } from "./useOwnRun";

const Stack = createNativeStackNavigator();

function Exam() {
  useOwnRun(() => {});
  return null;
}
const Nothing = () => null;

test("what changes in a covered exam is still there after an earlier result", () => {
  const store = createStore(rootReducer);
  const run = { startTime: new Date(1), examQuestions: [], recordId: 7 };
  store.dispatch(actions.updateState(run));
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="ExamScreen" component={Exam} />
          <Stack.Screen name="ExamExplanationScreen" component={Nothing} />
          <Stack.Screen name="Search" component={Nothing} />
          <Stack.Screen name="ExamResultScreen" component={Nothing} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  const note = { code: "101", note: "typed" };
  act(() => goTo("ExamExplanationScreen"));
  act(() => void store.dispatch(actions.updateNotes(note)));
  act(() => goTo("Search"));
  act(() => {
    store.dispatch(actions.reset());
    const earlier = { startTime: new Date(0), examQuestions: [], recordId: 3, notes: {} };
    store.dispatch(actions.updateState({ ...earlier, examFinish: true }));
    openEarlierResult();
  });
  act(() => void goBack());
  act(() => void goBack());
  expect(store.getState().examArea).toMatchObject({ ...run, notes: { 101: note } });
});
