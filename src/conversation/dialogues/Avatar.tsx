import { View } from "react-native";

/** Stands for a character. */
export const Avatar = ({
  color = "gray",
  size = 30,
}: {
  color?: string;
  size?: number;
}) => (
  <View
    style={{ width: size, height: size, borderRadius: size / 2, backgroundColor: color }}
  />
);
