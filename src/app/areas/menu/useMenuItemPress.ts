import { goTo } from "@/kit/navigation";
import type { AreaRoutes, Nested } from "@/kit/routes";
import { useCheckLoginStatus } from "@/widgets/hooks/useCheckLoginStatus";

type Entry = { open: () => void; isForMembers?: boolean };

const bookAudio = (keyWord: string): Entry => ({
  open: () => goTo("KIV", { keyWord, currentPage: "newArrival" }),
});
const words = (currentPage: "newArrival" | "topRank" | "myCloud"): Entry => ({
  open: () => goTo("Word", { currentPage }),
});
const exams = (page: "newArrival" | "topRank" | "startExam" | "myCloud"): Entry => ({
  open: () => goTo("ExamHomePageScreen", { page }),
});
const conversation = (page: "newArrival" | "topRank"): Entry => ({
  open: () => goTo("ConversationHomePageScreen", { page }),
});
/** The member's pages of the home area, from whichever area they are opened. */
const memberPage = (screen: keyof AreaRoutes, params?: object): Nested => ({
  screen: "MemberStack",
  params: { screen, params },
});
const support = (keyWord: string): Entry => ({
  open: () => goTo("BottomTab", memberPage("ContactCustomerService", { keyWord })),
  isForMembers: true,
});

/** Where each entry of the side menu leads. */
const entries: Record<string, Entry> = {
  "1-01": bookAudio("1-01"),
  "1-02": bookAudio("1-02"),
  "1-03": bookAudio("1-03"),
  "1-04": bookAudio("1-04"),
  "1-05-01": bookAudio("1-05-01"),
  "1-05-02": bookAudio("1-05-02"),
  "2-01": words("newArrival"),
  "2-02": words("topRank"),
  "2-03": { open: () => goTo("MyWordsBook") },
  "2-04": words("myCloud"),
  "3-01-01": { open: () => goTo("UpdateInfo"), isForMembers: true },
  "3-01-02": { open: () => goTo("UpdatePassword"), isForMembers: true },
  "3-02": {
    open: () => goTo("BottomTab", memberPage("Member", { keyWord: "3-02" })),
    isForMembers: true,
  },
  "4-01": { open: () => goTo("MyCloudScreen"), isForMembers: true },
  "5": { open: () => goTo("BottomTab", memberPage("Doubts")) },
  "6-01": support("6-01"),
  "6-02": support("6-02"),
  "7-01": exams("newArrival"),
  "7-02": exams("topRank"),
  "7-03": exams("startExam"),
  "7-04": exams("myCloud"),
  "8-01": conversation("newArrival"),
  "8-02": conversation("topRank"),
  "8-03": { open: () => goTo("MySentenceCard") },
  "8-04": {
    open: () =>
      goTo("BottomTab", {
        screen: "HomePage",
        params: {
          screen: "CloudScreen",
          params: { filter: { topic: { data: ["conversation"] } } },
        },
      }),
  },
};

export function useMenuItemPress() {
  const { checkLoginStatus } = useCheckLoginStatus();

  return (id: string) => {
    const entry = entries[id];
    if (entry?.isForMembers) void checkLoginStatus(entry.open);
    else entry?.open();
  };
}
