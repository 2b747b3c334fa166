import type { DateWheelProps, OpenDateDialog } from "./types";

export const openDateDialog: OpenDateDialog | null = (start, latest) =>
  new Promise((resolve) => {
    const field = document.createElement("input");
    field.type = "date";
    field.max = dayOf(latest);
    // The field tells only of changes. Left empty, it also tells of a choice of the latest day.
    if (dayOf(start) !== field.max) field.value = dayOf(start);
    field.style.cssText = "position: fixed; top: 40%; left: 20%; opacity: 0";

    const answer = (date: Date | null) => {
      field.onblur = null;
      field.remove();
      resolve(date);
    };
    field.onchange = () => answer(new Date(`${field.value}T00:00`));
    field.onblur = () => answer(null);
    document.body.append(field);
    field.focus();
    field.showPicker();
  });

export const DateWheel = (_props: DateWheelProps) => null;

function dayOf(date: Date): string {
  const parts = [date.getFullYear(), date.getMonth() + 1, date.getDate()];
  return parts.map((part) => String(part).padStart(2, "0")).join("-");
}
