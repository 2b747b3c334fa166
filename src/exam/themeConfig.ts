import { Colors, constant } from "@/widgets/theme";

const bold = { fontSize: 15, lineHeight: 20, fontWeight: "bold" } as const;

/** How the exam area's texts look, by what they are. */
export const themeConfig = {
  questionNumberText: { ...bold, color: constant.LAYER_ONE_BLUE },
  questionNumberSeparator: { ...bold, color: constant.LAYER_THREE_BLUE },
  countDownText: { ...bold, color: constant.LAYER_ONE_BLUE },
  questionText: { fontSize: 15, lineHeight: 20, color: Colors.darkText },
  circleButtonText: { fontSize: 16, lineHeight: 27, color: constant.LAYER_ONE_BLUE },
  articleText: { fontSize: 15, lineHeight: 30, color: Colors.darkText },
  /** The gap beside a button of the toolbar. */
  toolButton: { marginHorizontal: 6 },
} as const;
