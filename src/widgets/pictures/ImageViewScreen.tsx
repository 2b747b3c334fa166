import { Image } from "expo-image";
import { StyleSheet, View } from "react-native";
import { useReducedMotion } from "react-native-reanimated";
import shores from "@/assets/screen/Temp/journey_1.png";
import boat from "@/assets/screen/Temp/journey_2.gif";
import skills from "@/assets/screen/Temp/journey_3.png";
import card from "@/assets/screen/Temp/journey_4.gif";
import memory from "@/assets/screen/Temp/journey_5.png";
import voice from "@/assets/screen/Temp/journey_6.gif";
import home from "@/assets/screen/Temp/journey_7.png";
import { useRoomAcross } from "../DeviceDimensions";
import { HeaderBack } from "../headers/HeaderBack";
import { ScrollView } from "../scrolling";
import { constant } from "../theme";

/** Each with its height, at a width of 800. */
const pictures = [
  [shores, 3725],
  [boat, 572],
  [skills, 1116],
  [card, 600],
  [memory, 811],
  [voice, 299],
  [home, 1224],
];

/** How a language is learnt, in one long picture. */
export function ImageViewScreen() {
  const isStill = useReducedMotion();
  const width = useRoomAcross();

  return (
    <View style={styles.page}>
      <HeaderBack themeColor={constant.MAIN_THEME_COLOR} />
      <ScrollView showsVerticalScrollIndicator={false}>
        {pictures.map(([picture, height]) => (
          <Image
            key={picture}
            source={picture}
            autoplay={!isStill}
            contentFit="fill"
            style={{ width, height: (width * height) / 800 }}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: constant.WHITE } });
