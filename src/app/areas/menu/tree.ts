import type { TextKey } from "@/i18n/texts/types";

export type MenuNode = {
  id: string;
  title: TextKey;
  childs: readonly MenuNode[] | null;
  /** A press on it leads somewhere. */
  callback?: boolean;
};

const leaf = (id: string, title: TextKey): MenuNode => ({
  id,
  title,
  childs: null,
  callback: true,
});

/** The side menu, in its order on screen. */
export const menuTree: readonly MenuNode[] = [
  {
    id: "1",
    title: "Menu.KIV.Root",
    childs: [
      leaf("1-01", "Menu.KIV.NewArrival"),
      leaf("1-02", "Menu.KIV.TopRanking"),
      leaf("1-03", "Menu.KIV.NewAudio"),
      leaf("1-04", "Menu.KIV.NewVideo"),
      {
        id: "1-05",
        title: "Menu.KIV.MyCloud",
        childs: [
          leaf("1-05-01", "Menu.KIV.MyCloud.Audio"),
          leaf("1-05-02", "Menu.KIV.MyCloud.Video"),
        ],
      },
    ],
  },
  {
    id: "2",
    title: "Menu.Word.Root",
    childs: [
      leaf("2-01", "Menu.Word.NewArrival"),
      leaf("2-02", "Menu.Word.TopRanking"),
      leaf("2-03", "Menu.Word.MyWordCard"),
      leaf("2-04", "Menu.Word.MyCloud"),
    ],
  },
  {
    id: "7",
    title: "Menu.Exam.Root",
    childs: [
      leaf("7-01", "Menu.Exam.NewArrival"),
      leaf("7-02", "Menu.Exam.TopRanking"),
      leaf("7-03", "Menu.Exam.StartExam"),
      leaf("7-04", "Menu.Exam.MyCloud"),
    ],
  },
  {
    id: "8",
    title: "Menu.Conversation.Root",
    childs: [
      leaf("8-01", "Conversation.Menu.NewArrivalButton"),
      leaf("8-02", "Conversation.Menu.TopRankButton"),
      leaf("8-03", "Conversation.Menu.MySentenceCardButton"),
      leaf("8-04", "Conversation.Menu.MyCloudButton"),
    ],
  },
  {
    id: "3",
    title: "Menu.Member.Root",
    childs: [
      {
        id: "3-01",
        title: "Menu.Member.Person",
        childs: [
          leaf("3-01-01", "Menu.Member.Person.Account"),
          leaf("3-01-02", "Menu.Member.Person.Password"),
        ],
      },
      leaf("3-02", "Menu.Member.System"),
    ],
  },
  {
    id: "4",
    title: "Menu.PurchaseRecord.Root",
    childs: [leaf("4-01", "Menu.PurchaseRecord.MyCloud")],
  },
  leaf("5", "Menu.Member.Help"),
  {
    id: "6",
    title: "Menu.Member.Customer",
    childs: [
      leaf("6-01", "Menu.Member.Customer.Contact"),
      leaf("6-02", "Menu.Member.Customer.CustomerServiceRes"),
    ],
  },
];

/** The tree with one entry less, at whatever depth. */
export const without = (id: string, nodes: readonly MenuNode[]): MenuNode[] =>
  nodes
    .filter((node) => node.id !== id)
    .map((node) => ({ ...node, childs: node.childs && without(id, node.childs) }));
