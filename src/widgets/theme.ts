import { Dimensions } from "react-native";

export const colors = {
  primary: "#191F5F",
  text: "#191F5F",
  theme: "#CF021A",
  ground: "#F4F4F4",
  surface: "#FFFFFF",
  pink: "#FF69B4",
  gold: "#FFD700",
  gray01: "#767A83",
  gray02: "#434C5D",
  gray03: "#B3B5B9",
  graybg: "#707070",
  lightblue: "#F7FCFD",
  greentext: "#66CF9A",
};

/** Text sizes by name: B is bold. */
export const type = {
  fs8: { fontSize: 8 },
  fs10: { fontSize: 10 },
  fs12: { fontSize: 12 },
  fs14: { fontSize: 14 },
  fs14B: { fontSize: 14, fontWeight: "bold" },
  fs16: { fontSize: 16 },
  fs16B: { fontSize: 16, fontWeight: "bold" },
  fs18: { fontSize: 18 },
  fs18B: { fontSize: 18, fontWeight: "bold" },
  fs20: { fontSize: 20 },
  fs20B: { fontSize: 20, fontWeight: "bold" },
  fs24B: { fontSize: 24, fontWeight: "bold" },
} as const;

const isSmallScreen = Dimensions.get("window").width < 360;

export const space = { xs: 4, sm: 8, md: 16, lg: 24, page: isSmallScreen ? 16 : 20 };
