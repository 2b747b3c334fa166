import { act, renderHook } from "@testing-library/react-native";
import { useSmsCountDown } from "./useSmsCountDown";

test("a minute later another code can be sent, also when the phone's date was set back", () => {
  jest.useFakeTimers();
  const { result } = renderHook(useSmsCountDown);
  act(() => result.current.smsCountDownTimer());
  jest.setSystemTime(Date.now() - 3_600_000);

  const pass = (seconds: number) => {
    for (let left = seconds; left > 0; left -= 1)
      act(() => jest.advanceTimersByTime(1000));
  };
  pass(60);
  expect(result.current).toMatchObject({ canSend: false, sendLabel: "0" });
  pass(1);
  expect(result.current.canSend).toBe(true);
});
