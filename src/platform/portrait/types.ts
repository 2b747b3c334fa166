export const portraitSize = { width: 300, height: 400 };
