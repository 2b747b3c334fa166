import { goTo } from "@/kit/navigation";

/** What the learner has in all areas, starting with the one that they come from. */
export const openLibrary = (area: "word" | "exam" | "conversation") =>
  goTo("CloudScreen", { goback: area, filter: { topic: { data: [area] } } });
