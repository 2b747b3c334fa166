import { exams } from "./exams";

const rounds = exams.flatMap(({ bookCode, rounds }) =>
  rounds.map((round) => ({ ...round, title: `${bookCode} ${round.name}` })),
);

test.each(rounds)(
  "$title: codes differ, and the key agrees with the explanation",
  (round) => {
    const codes = round.items.map(({ code }) => code);
    expect(codes).toEqual([...new Set(codes)]);

    for (const item of round.items) {
      if (item.type !== "5") continue;
      const reasons = String(item.analyze.resolve?.content).match(/\(.\) 正確/g);
      expect([item.code, reasons]).toEqual([item.code, [`(${item.answer}) 正確`]]);
    }
  },
);
