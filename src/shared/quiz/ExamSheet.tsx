import { Image, StyleSheet, View } from "react-native";
import picture from "@/assets/screen/WordLock/word_icon_test_xl.png";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { Bottom } from "@/widgets/buttons/Bottom";
import DeviceDimensions from "@/widgets/DeviceDimensions";
import { Sheet } from "@/widgets/modals/Sheet";
import { ScrollView } from "@/widgets/scrolling";
import { Text } from "@/widgets/Text";
import { constant } from "@/widgets/theme";
import { SwitchBlock } from "./SwitchBlock";

type Props = {
  isOpen: boolean;
  onClose: () => void;
  title: string;
  /** Kinds of questions. */
  kinds: { title: string; isOn: boolean; toggle: () => void }[];
  startLabel: string;
  start: () => void;
};

/** What an exam shall ask. It needs one kind of questions at least. */
export function ExamSheet({ isOpen, onClose, title, kinds, startLabel, start }: Props) {
  const { translations } = useTranslate();
  const hasKind = kinds.some(({ isOn }) => isOn);

  return (
    <Sheet
      isOpen={isOpen}
      onClose={onClose}
      accessibilityLabel={title}
      style={styles.sheet}
    >
      <ScrollView style={styles.content}>
        <Image source={picture} style={styles.picture} />
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <View style={[styles.settings, { minHeight: kinds.length * rowHeight }]}>
          {kinds.map((kind) => (
            <SwitchBlock
              key={kind.title}
              title={kind.title}
              switchOn={kind.isOn}
              onPress={kind.toggle}
            />
          ))}
        </View>
      </ScrollView>
      <View style={styles.buttons}>
        <Bottom
          textLeft={translations["Alert.Title.Cancel"]}
          textRight={startLabel}
          fontSize={16}
          textColor={constant.THEME_COLOR}
          disabled={!hasKind}
          leftFunction={onClose}
          rightFunction={() => {
            if (!hasKind) return;
            start();
            onClose();
          }}
        />
      </View>
    </Sheet>
  );
}

const rowHeight = DeviceDimensions.ScreenHeight * 0.08;

const styles = StyleSheet.create({
  sheet: { maxHeight: "95%", borderRadius: 25, backgroundColor: constant.WHITE },
  /** Only this part scrolls on low screens: the buttons below it stay on view. */
  content: { flexGrow: 0 },
  picture: { alignSelf: "center", width: 80, height: 80, marginTop: 32 },
  title: { marginTop: 4, fontSize: 20, textAlign: "center" },
  settings: {
    alignSelf: "center",
    width: "73%",
    marginTop: 20,
    borderTopWidth: 1,
    borderTopColor: "#F2F2F2",
  },
  buttons: { alignSelf: "center", width: "90%", marginTop: 32 },
});
