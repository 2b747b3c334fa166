import { Image, StyleSheet, View } from "react-native";
import unlocked from "@/assets/screen/WordLock/word_icon_unlock.png";
import type { WordLevelRow } from "@/data/words/WordLevel";
import { Press } from "@/widgets/Press";
import { Surface } from "@/widgets/Surface";
import { Text } from "@/widgets/Text";
import { Colors, type } from "@/widgets/theme";
import { path } from "./path";

type Props = {
  level: WordLevelRow;
  isLast: boolean;
  onPress: (level: WordLevelRow) => void;
};

export const PlainLevel = ({ level, isLast, onPress }: Props) => (
  <Press hitSlop={{ top: 8, bottom: 8 }} style={path.row} onPress={() => onPress(level)}>
    <View style={path.stop}>
      <Surface style={styles.badge}>
        <Image source={unlocked} style={styles.picture} />
      </Surface>
      {!isLast && <View style={path.line} />}
    </View>
    <View style={[path.texts, styles.texts]}>
      <Text numberOfLines={2} style={styles.name}>
        {level.level_name}
      </Text>
    </View>
  </Press>
);

const size = 40;

const styles = StyleSheet.create({
  badge: {
    alignItems: "center",
    justifyContent: "center",
    width: size,
    height: size,
    borderRadius: size / 2,
  },
  picture: { width: 26, height: 26 },
  texts: { height: size },
  name: { ...type.fs16, color: Colors.darkText },
});
