import { createQueue } from "./queue";

test("jobs run in the order given, also after a failed one", async () => {
  const inOrder = createQueue();
  const done: string[] = [];
  const job = (name: string, duration: number) => async () => {
    await new Promise((resolve) => setTimeout(resolve, duration));
    done.push(name);
    if (name === "broken") throw new Error(name);
    return name;
  };

  const slow = inOrder(job("slow", 20));
  const broken = inOrder(job("broken", 5));
  const fast = inOrder(job("fast", 0));

  await expect(broken).rejects.toThrow("broken");
  await expect(Promise.all([slow, fast])).resolves.toEqual(["slow", "fast"]);
  expect(done).toEqual(["slow", "broken", "fast"]);
});
