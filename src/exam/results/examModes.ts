/** What each mode is called on the result, in every language. */
export const examModeType = { practice: "練習模式", test: "擬真模式" } as const;
