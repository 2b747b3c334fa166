import { act, renderHook } from "@testing-library/react-native";
import { useMounted } from "./useMounted";

test("turns true the whole delay after the latest change", () => {
  jest.useFakeTimers();
  const pass = (milliseconds: number) =>
    act(() => jest.advanceTimersByTime(milliseconds));
  const { result, rerender } = renderHook(
    ({ question }: { question: number }) => useMounted(250, [question]),
    {
      initialProps: { question: 1 },
    },
  );

  pass(200);
  rerender({ question: 2 });
  pass(200);
  expect(result.current).toBe(false);
  pass(50);
  expect(result.current).toBe(true);
  rerender({ question: 3 });
  expect(result.current).toBe(false);
});
