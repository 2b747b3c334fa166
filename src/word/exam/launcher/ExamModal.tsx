import { Image, StyleSheet, View } from "react-native";
import { goTo } from "@/kit/navigation";
import { useAppDispatch, useAppSelector } from "@/kit/store";
import picture from "@/assets/screen/WordLock/word_icon_test_xl.png";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { Bottom } from "@/widgets/buttons/Bottom";
import DeviceDimesions from "@/widgets/DeviceDimesions";
import { Sheet } from "@/widgets/modals/Sheet";
import { ScrollView } from "@/widgets/scrolling";
import { Text } from "@/widgets/Text";
import { constant } from "@/widgets/theme";
import { actions as exam, routeKinds } from "../state";
import { SwitchBlock } from "./SwitchBlock";

type Props = {
  modalVisible: boolean;
  setModalVisible: (visible: boolean) => void;
  bookCode: string;
  levelCode: string;
};

const kinds = [
  ["enableListening", "Word.ExamModal.Listening"],
  ["enableSpelling", "Word.ExamModal.Spelling"],
  ["enableCloze", "Word.ExamModal.Cloze"],
  ["enableReading", "Word.ExamModal.Reading"],
] as const;

/** What the word exam of a level shall ask. It needs one kind of questions at least. */
export function ExamModal({ modalVisible, setModalVisible, bookCode, levelCode }: Props) {
  const { translations } = useTranslate();
  const dispatch = useAppDispatch();
  const enabled = useAppSelector((state) => state.exam);
  const hasKind = kinds.some(([kind]) => enabled[kind]);
  const close = () => setModalVisible(false);

  const start = () => {
    if (!hasKind) return;
    goTo("WordExam", {
      bookCode,
      levelCode,
      ...routeKinds(enabled),
    });
    close();
  };

  return (
    <Sheet
      isOpen={modalVisible}
      onClose={close}
      accessibilityLabel={translations["Word.ExamModal.Title"]}
      style={styles.sheet}
    >
      <ScrollView style={styles.content}>
        <Image source={picture} style={styles.picture} />
        <Text accessibilityRole="header" style={styles.title}>
          {translations["Word.ExamModal.Title"]}
        </Text>
        <View style={styles.settings}>
          {kinds.map(([kind, title]) => (
            <SwitchBlock
              key={kind}
              title={translations[title]}
              switchOn={enabled[kind]}
              onPress={() => dispatch(exam.updateState({ [kind]: !enabled[kind] }))}
            />
          ))}
        </View>
      </ScrollView>
      <View style={styles.buttons}>
        <Bottom
          textLeft={translations["Alert.Title.Cancel"]}
          textRight={translations["Word.ExamModal.Start"]}
          fontSize={16}
          textColor={constant.THEME_COLOR}
          disabled={!hasKind}
          leftFunction={close}
          rightFunction={start}
        />
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  sheet: { maxHeight: "95%", borderRadius: 25, backgroundColor: constant.WHITE },
  /** Its buttons stay on low screens. */
  content: { flexGrow: 0 },
  picture: { alignSelf: "center", width: 80, height: 80, marginTop: 32 },
  title: { marginTop: 4, fontSize: 20, textAlign: "center" },
  settings: {
    alignSelf: "center",
    width: "73%",
    minHeight: DeviceDimesions.ScreenHeight * 0.32,
    marginTop: 20,
    borderTopWidth: 1,
    borderTopColor: "#F2F2F2",
  },
  buttons: { alignSelf: "center", width: "90%", marginTop: 32 },
});
