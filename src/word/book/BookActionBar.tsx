import { LinearGradient } from "expo-linear-gradient";
import { Image, StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import bookPicture from "@/assets/screen/Word/book_action.png";
import { Press } from "@/widgets/Press";
import { Surface } from "@/widgets/Surface";
import { Text } from "@/widgets/Text";
import { constant, space, type } from "@/widgets/theme";

const height = 64;
/** Space at the end of a page, so that all of it can be scrolled clear of the bar. */
export const actionBarSpace = height + space.lg * 3;

type Props = { title: string; onPress: () => void };

/** Floats over the foot of a book's page. */
export function BookActionBar({ title, onPress }: Props) {
  const { bottom } = useSafeAreaInsets();

  return (
    <>
      <LinearGradient
        colors={[`${constant.BACKGROUND_COLOR}00`, constant.BACKGROUND_COLOR]}
        locations={[0, 0.6]}
        style={[styles.fade, { height: bottom + height + space.md * 2 }]}
      />
      <Surface style={[styles.bar, { bottom: bottom + space.md }]}>
        <Image source={bookPicture} style={styles.picture} resizeMode="contain" />
        <Press style={styles.button} onPress={onPress}>
          <LinearGradient
            colors={[constant.LAYER_TWO_BLUE, constant.LAYER_ONE_BLUE]}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 1 }}
            style={styles.face}
          >
            <Text style={styles.title}>{title}</Text>
          </LinearGradient>
        </Press>
      </Surface>
    </>
  );
}

const styles = StyleSheet.create({
  fade: { position: "absolute", left: 0, right: 0, bottom: 0, pointerEvents: "none" },
  bar: {
    position: "absolute",
    left: space.page,
    right: space.page,
    flexDirection: "row",
    alignItems: "center",
    gap: space.md,
    height,
    paddingLeft: space.md,
    paddingRight: space.sm,
    borderRadius: height / 2,
    shadowOffset: { width: 0, height: 4 },
    shadowRadius: 8,
    backgroundColor: constant.WHITE,
  },
  picture: { width: 40, height: 40 },
  button: { flex: 1, height: 48, borderRadius: 24, overflow: "hidden" },
  face: { flex: 1, alignItems: "center", justifyContent: "center" },
  title: { ...type.fs18B, color: constant.WHITE },
});
