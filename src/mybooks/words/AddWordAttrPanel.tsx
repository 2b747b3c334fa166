import { useEffect, useState } from "react";
import { Image, StyleSheet, View } from "react-native";
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import picture from "@/assets/screen/MyWord/word_icon_card_xl.png";
import { layoutScale } from "@/shared/list/layoutScale";
import { FlatConfirmBtn } from "@/shared/list/panels/FlatConfirmBtn";
import { PlatformModal } from "@/widgets/modals/PlatformModal";
import { Icon } from "@/widgets/Icon";
import { Press } from "@/widgets/Press";
import { ScrollView } from "@/widgets/scrolling";
import { Text } from "@/widgets/Text";
import { Colors, constant, PageDimensions, type } from "@/widgets/theme";

type Props = {
  show: boolean;
  setShow: (isShown: boolean) => void;
  /** Gets the chosen fields. It also has to hide the panel. */
  closeModal: (confirmed: boolean, keys: string[]) => void;
  /** The fields that are switched on. */
  attrs: readonly string[];
};

/** One box may stand for several fields. */
const items = [
  { keys: ["example"], title: "例句" },
  { keys: ["phrase"], title: "片語" },
  { keys: ["synonyms", "antonym", "derivatives"], title: "同義字、反義字、衍生字" },
  { keys: ["voice"], title: "錄音" },
  { keys: ["memo"], title: "筆記" },
];

/** Below the screen. */
const away = 800;

/** Chooses the optional fields of a word's form. */
export function AddWordAttrPanel({ show, setShow, closeModal, attrs }: Props) {
  const [isVisible, setIsVisible] = useState(show);
  const shown = useSharedValue(0);
  if (show && !isVisible) setIsVisible(true);

  useEffect(() => {
    shown.value = show
      ? withTiming(1, { duration: 400, easing: Easing.bezier(0.5, 1, 0.89, 1) })
      : withTiming(0, { duration: 200 }, (isDone) => {
          if (isDone) scheduleOnRN(setIsVisible, false);
        });
  }, [show, shown]);

  const backdrop = useAnimatedStyle(() => ({ opacity: shown.value }));
  const panel = useAnimatedStyle(() => ({
    transform: [{ translateY: (1 - shown.value) * away }],
  }));

  return (
    <PlatformModal
      isOpen={show}
      visible={isVisible}
      onRequestClose={() => setShow(false)}
    >
      <View style={styles.screen}>
        <Animated.View style={[styles.backdrop, backdrop]} />
        <Animated.View style={[styles.panel, panel]}>
          <Boxes
            attrs={attrs}
            onCancel={() => setShow(false)}
            onConfirm={(keys) => closeModal(true, keys)}
          />
        </Animated.View>
      </View>
    </PlatformModal>
  );
}

type BoxesProps = Pick<Props, "attrs"> & {
  onCancel: () => void;
  onConfirm: (keys: string[]) => void;
};

/** Made anew at each opening, so that what was ticked and then cancelled is forgotten. */
function Boxes({ attrs, onCancel, onConfirm }: BoxesProps) {
  const [ticked, setTicked] = useState(() =>
    items.filter(({ keys }) => keys.some((key) => attrs.includes(key))),
  );

  return (
    <>
      <ScrollView style={styles.content}>
        <Image source={picture} style={styles.picture} />
        <Text accessibilityRole="header" style={styles.title}>
          新增項目
        </Text>
        {items.map((item) => {
          const isTicked = ticked.includes(item);
          return (
            <Press
              key={item.title}
              accessibilityRole="checkbox"
              accessibilityLabel={item.title}
              aria-checked={isTicked}
              style={styles.box}
              onPress={() =>
                setTicked(
                  isTicked ? ticked.filter((each) => each !== item) : [...ticked, item],
                )
              }
            >
              <Icon
                name={isTicked ? "check-circle" : "circle"}
                size={24}
                color={isTicked ? constant.THEME_COLOR : "#777777"}
              />
              <Text style={styles.name}>{item.title}</Text>
            </Press>
          );
        })}
      </ScrollView>
      <View style={styles.room} />
      <FlatConfirmBtn
        data={[
          { id: 0, title: "取消" },
          { id: 1, title: "新增" },
        ]}
        textStyles={[styles.button, styles.button]}
        onPress={(id) =>
          id === 0
            ? onCancel()
            : onConfirm(
                items.filter((item) => ticked.includes(item)).flatMap(({ keys }) => keys),
              )
        }
      />
    </>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: "center", justifyContent: "center" },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: "#2525258C" },
  panel: {
    width: 348 * layoutScale,
    maxHeight: "90%",
    borderRadius: 25,
    backgroundColor: constant.WHITE,
    overflow: "hidden",
  },
  content: { flexGrow: 0 },
  /** On a low screen, this gap shrinks before the choices do. */
  room: { height: 93 * PageDimensions.heightMultiplier, flexShrink: 1000 },
  picture: { alignSelf: "center", marginTop: 40 },
  title: {
    fontSize: 23,
    marginVertical: 12,
    textAlign: "center",
    color: constant.THEME_COLOR,
  },
  box: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 44,
    marginHorizontal: 40 * layoutScale,
  },
  name: { ...type.fs18, flex: 1, color: Colors.darkText },
  button: { color: constant.THEME_COLOR },
});
