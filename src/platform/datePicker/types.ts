/** Answers null when the learner dismisses it. */
export type OpenDateDialog = (start: Date, latest: Date) => Promise<Date | null>;

export type DateWheelProps = {
  date: Date;
  latest: Date;
  onChange: (date: Date) => void;
};
