import { Image, StyleSheet, View } from "react-native";
import unlocked from "@/assets/screen/WordLock/word_icon_unlock.png";
import type { WordLevelRow } from "@/data/words/WordLevel";
import { useRoomAcross } from "@/widgets/DeviceDimensions";
import { fittingSize } from "@/widgets/fittingSize";
import { Press } from "@/widgets/Press";
import { Surface } from "@/widgets/Surface";
import { Text } from "@/widgets/Text";
import { Colors, space } from "@/widgets/theme";
import { examIconRoom } from "../exam/launcher/ExamIcon";
import { path } from "./path";

type Props = {
  level: WordLevelRow;
  isLast: boolean;
  onPress: (level: WordLevelRow) => void;
};

export function PlainLevel({ level, isLast, onPress }: Props) {
  // A name ends where the exam button begins, which floats over the list.
  const width = useRoomAcross() / 2 - space.sm - examIconRoom;
  const fontSize = fittingSize(level.level_name, { width, height: size }, [16, 14, 13]);

  return (
    <Press
      hitSlop={{ top: 8, bottom: 8 }}
      style={path.row}
      onPress={() => onPress(level)}
    >
      <View style={path.stop}>
        <Surface style={styles.badge}>
          <Image source={unlocked} style={styles.picture} />
        </Surface>
        {!isLast && <View style={path.line} />}
      </View>
      <View style={[path.texts, styles.texts]}>
        <Text numberOfLines={2} style={[styles.name, { width, fontSize }]}>
          {level.level_name}
        </Text>
      </View>
    </Press>
  );
}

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
  name: { color: Colors.darkText },
});
