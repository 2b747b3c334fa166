import type { ReactNode } from "react";
import { Image, StyleSheet, View } from "react-native";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useAppDispatch } from "@/kit/store";
import { NeumorphismButton } from "@/widgets/buttons/NeumorphismButton";
import DeviceDimensions from "@/widgets/DeviceDimensions";
import { Press } from "@/widgets/Press";
import { Sheet } from "@/widgets/modals/Sheet";
import { ScrollView } from "@/widgets/scrolling";
import { actions as voice } from "../../voice/state";

type Props = {
  isOpen: boolean;
  onClose: () => void;
  /** What a screen reader calls it. */
  name: string;
  closePicture: number;
  /** Stands below the rest. */
  button?: { text: string; color: string; onPress: () => void };
  children: ReactNode;
};

/** Lays all about a word over the screen. Closing it ends what it says. */
export function WordSheet({
  isOpen,
  onClose,
  name,
  closePicture,
  button,
  children,
}: Props) {
  const { translations } = useTranslate();
  const dispatch = useAppDispatch();
  const close = () => {
    dispatch(voice.stopSound());
    onClose();
  };

  return (
    <Sheet isOpen={isOpen} onClose={close} accessibilityLabel={name} style={styles.sheet}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.page}
      >
        {children}
        {button && (
          <View style={styles.button}>
            <NeumorphismButton
              text={button.text}
              borderRadius={50}
              fontSize={16}
              textStyle={{ fontWeight: "bold", color: "white" }}
              pressInShadowOpacity={0.65}
              pressOutShadowOpacity={0.65}
              neomorphStyle={[styles.face, { backgroundColor: button.color }]}
              onPress={button.onPress}
            />
          </View>
        )}
      </ScrollView>
      <Press
        accessibilityLabel={translations["Alert.Title.Close"]}
        hitSlop={10}
        style={styles.close}
        onPress={close}
      >
        <Image source={closePicture} />
      </Press>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  sheet: {
    height: DeviceDimensions.ScreenHeight * 0.8,
    borderRadius: 8,
    backgroundColor: "#F5F6F6",
  },
  /** Long words stay clear of the close button. */
  page: { padding: 16, paddingTop: 28 },
  button: { alignItems: "center", marginVertical: 26 },
  face: { minWidth: 96, minHeight: 36, paddingHorizontal: 18 },
  close: {
    position: "absolute",
    top: 10,
    right: 10,
    borderRadius: 14,
    backgroundColor: "#F5F6F6",
  },
});
