import type { Ref } from "react";
import { Image, StyleSheet, useWindowDimensions, View } from "react-native";
import { useTranslate } from "@/i18n/LocalizationProvider";
import imageAssets from "../imageAssets";
import { Press, pressedLook } from "../Press";
import { Text } from "../Text";
import { Colors, colors, constant, space, type } from "../theme";
import { pictureHeight } from "./guides";
import type { GuidePage } from "./guides";

type Props = {
  page: GuidePage;
  number: number;
  count: number;
  onPress: () => void;
  ref: Ref<View>;
};

/** A picture of a screen, dark but for one place, and what the parrot says about that place. */
export function WalkthroughPage({ page, number, count, onPress, ref }: Props) {
  const { translations } = useTranslate();
  const { width, height } = useWindowDimensions();
  const { picture, text, above, below } = page;
  const scale = height / pictureHeight;
  const place =
    above === undefined
      ? { top: below * scale + space.md }
      : { bottom: (pictureHeight - above) * scale + space.md };

  return (
    <Press ref={ref} style={() => ({ width, height })} onPress={onPress}>
      {({ pressed }) => (
        <>
          <Image source={picture} resizeMode="stretch" style={styles.picture} />
          <View style={[styles.speech, place]}>
            <Image
              source={imageAssets.screen.homePage.dailyWordFigure}
              style={styles.parrot}
            />
            <View style={styles.tail} />
            <View style={[styles.bubble, pressed && pressedLook]}>
              <Text style={styles.words}>{translations[text]}</Text>
              <View style={styles.foot}>
                <Text style={styles.note}>{`${number} / ${count}`}</Text>
                <Text style={styles.note}>
                  {translations[number === count ? "Guide.Finish" : "Guide.GoOn"]}
                </Text>
              </View>
            </View>
          </View>
        </>
      )}
    </Press>
  );
}

const styles = StyleSheet.create({
  picture: { width: "100%", height: "100%" },
  speech: {
    position: "absolute",
    left: space.sm,
    right: space.md,
    flexDirection: "row",
    alignItems: "center",
  },
  parrot: { transform: [{ scaleX: -1 }] },
  tail: {
    borderWidth: 8,
    borderLeftWidth: 0,
    borderColor: "transparent",
    borderRightColor: constant.WHITE,
  },
  bubble: {
    flex: 1,
    gap: space.sm,
    paddingVertical: 12,
    paddingHorizontal: space.md,
    borderRadius: 18,
    backgroundColor: constant.WHITE,
  },
  words: { ...type.fs16B, lineHeight: 23, color: Colors.darkText },
  foot: { flexDirection: "row", justifyContent: "space-between", gap: space.md },
  note: { ...type.fs12, color: colors.gray01 },
});
