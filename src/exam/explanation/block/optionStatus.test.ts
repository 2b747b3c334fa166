import { getOptionStatus } from "./optionStatus";

const statuses = (
  answer: string | number,
  inputIndex: number | null | undefined,
  isRevealed = false,
) =>
  [0, 1, 2, 3].map((index) => getOptionStatus({ answer, inputIndex, isRevealed }, index));
const plain = "regular";

test.each(["C", "3", 3])(
  "options are marked by their place when %p is right",
  (answer) => {
    expect(statuses(answer, 1)).toEqual([plain, "wrong", "real_answer", plain]);
    expect(statuses(answer, 2)).toEqual([plain, plain, "correct", plain]);
    expect(statuses(answer, 2, true)).toEqual([plain, plain, "correct", plain]);
    for (const none of [null, undefined]) {
      expect(statuses(answer, none)).toEqual([plain, plain, plain, plain]);
      expect(statuses(answer, none, true)).toEqual([plain, plain, "real_answer", plain]);
    }
  },
);
