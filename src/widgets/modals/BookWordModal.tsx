import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, View } from "react-native";
import { ScrollView } from "@/widgets/scrolling";
import { goTo } from "@/kit/navigation";
import type { ContentBook } from "@/data/Book";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { HtmlView } from "@/platform/html";
import { Bottom } from "../buttons/Bottom";
import DeviceDimensions from "../DeviceDimensions";
import { RemoteImage } from "../pictures/RemoteImage";
import { Text } from "../Text";
import { colors, constant, space } from "../theme";
import { Sheet } from "./Sheet";

type Props = {
  modalVisible: boolean;
  setModalVisible: (isVisible: boolean) => void;
  itemData?: Pick<
    ContentBook,
    "id" | "code" | "slogan" | "author" | "description" | "image_url"
  >;
};

/** Introduces a word book, and leads into it. */
export function BookWordModal({ modalVisible, setModalVisible, itemData }: Props) {
  const { translations } = useTranslate();
  const { image_url, slogan, author, description } = itemData ?? {};
  const close = () => setModalVisible(!modalVisible);

  const enter = () => {
    close();
    if (!itemData) return;
    const { id, code } = itemData;
    goTo("Unlock", { bookId: id, bookTitle: slogan ?? "", bookCode: code });
  };

  return (
    <Sheet isOpen={modalVisible} accessibilityLabel={slogan ?? ""} style={styles.card}>
      <View style={styles.cover}>
        <RemoteImage uri={image_url} style={styles.picture} />
      </View>
      <View style={styles.heading}>
        <View style={styles.twoLines}>
          <Text accessibilityRole="header" style={styles.title}>
            {slogan}
          </Text>
          <LinearGradient
            colors={["#FFFFFF00", "#FFFFFF"]}
            start={[0, 0]}
            end={[1, 0]}
            style={styles.fade}
          />
        </View>
        <Text style={styles.author}>
          {translations["Word.BookDetail.Author"]}
          {author}
        </Text>
      </View>
      <ScrollView style={styles.introduction}>
        <HtmlView html={description ?? ""} css={introductionCss} />
      </ScrollView>
      <View style={styles.buttons}>
        <Bottom
          textLeft={translations["Alert.Title.Cancel"]}
          textRight={translations["Word.WordModal.Enter"]}
          fontSize={15}
          textColor={constant.THEME_COLOR}
          leftFunction={close}
          rightFunction={enter}
        />
      </View>
    </Sheet>
  );
}

const introductionCss = "body { font-size: 15px; line-height: 24px; color: #333333; }";

const styles = StyleSheet.create({
  card: {
    height: DeviceDimensions.ScreenHeight * 0.65,
    borderWidth: 1.5,
    borderColor: "#EFEFEF",
    borderRadius: 25,
    backgroundColor: constant.WHITE,
  },
  cover: { alignItems: "center", height: 80, marginTop: space.md * 2 },
  picture: { width: 80, height: 80 },
  heading: { alignSelf: "center", width: "83%", marginTop: space.sm },
  twoLines: { maxHeight: 64, overflow: "hidden" },
  title: { fontSize: 23, lineHeight: 32, textAlign: "center", color: colors.text },
  fade: { position: "absolute", top: 32, right: 0, width: 50, height: 30 },
  author: {
    marginTop: 10,
    fontSize: 17,
    textAlign: "center",
    color: constant.GRAY_TEXT,
  },
  introduction: { flex: 1, alignSelf: "center", width: "83%", marginTop: 20 },
  buttons: { alignSelf: "center", width: "90%", marginTop: space.md },
});
