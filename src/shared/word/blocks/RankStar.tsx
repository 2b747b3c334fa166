import { Image, StyleSheet, View } from "react-native";
import blueStar from "@/assets/screen/Word/word_icon_star.png";
import { Card } from "./Card";

type Props = {
  title: string;
  /** How many stars. */
  range: number;
  color?: string;
  starImageSource?: number;
};

export const RankStar = ({ title, range, color, starImageSource = blueStar }: Props) => (
  <Card title={title} titleColor={color} isLine>
    <View role="img" accessibilityLabel={String(range)} style={styles.stars}>
      {Array.from({ length: range }, (_, index) => (
        <Image key={index} source={starImageSource} />
      ))}
    </View>
  </Card>
);

const styles = StyleSheet.create({ stars: { flexDirection: "row", gap: 4 } });
