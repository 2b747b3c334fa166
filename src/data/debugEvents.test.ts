import { createDebugEvents } from "./debugEvents";

test("listeners get each event in turn until they unsubscribe", () => {
  const { log, subscribe } = createDebugEvents(true);
  const heard: string[] = [];
  const first = () => heard.push("first");
  subscribe(first);
  subscribe(({ message, error, isSuccess }) =>
    heard.push(`${message} ${error} ${isSuccess}`),
  );
  const stopFirst = subscribe(first);

  log("API", "signIn started");
  stopFirst();
  log("API", "signIn failed", new Error("offline"));

  expect(heard).toEqual([
    "first",
    "signIn started null true",
    "first",
    "signIn failed offline false",
  ]);
});

test("nothing is published while debugging is off", () => {
  const { log, subscribe } = createDebugEvents(false);
  const listener = jest.fn();
  const stop = subscribe(listener);
  log("Action", "kiv/RESET started");
  stop();
  expect(listener).not.toHaveBeenCalled();
});
