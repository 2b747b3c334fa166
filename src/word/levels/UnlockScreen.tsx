import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useState } from "react";
import { StyleSheet, View } from "react-native";
import { usePage } from "@/kit/page";
import { actions as tabBar } from "@/kit/slices/tabBar";
import { useAppDispatch } from "@/kit/store";
import { useParams } from "@/kit/useParams";
import { usePlace } from "@/kit/usePlace";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useAlert } from "@/i18n/useAlert";
import { Header } from "@/widgets/headers/Header";
import { constant } from "@/widgets/theme";
import { Walkthrough } from "@/widgets/walkthrough/guides";
import { useWalkthrough } from "@/widgets/walkthrough/useWalkthrough";
import { ExamIcon } from "../exam/launcher/ExamIcon";
import { ExamModal } from "../exam/launcher/ExamModal";
import { openBook } from "../state";
import { UnlockMain } from "./UnlockMain";
import { useUpdateCheck } from "./useUpdateCheck";

/** The levels of a word book. */
export function UnlockScreen() {
  const { goBack, replaceWith } = usePage();
  const { bookCode, bookTitle, bookData, updated = false } = useParams<"Unlock">();
  const { translations } = useTranslate();
  const alertAction = useAlert();
  const dispatch = useAppDispatch();
  const book = usePlace(openBook, { bookCode });
  const [chosenLevel, setChosenLevel] = useState("");
  const levelCode = chosenLevel || book.data?.levels[0]?.level_code || "";
  const [isExamOpen, setIsExamOpen] = useState(false);

  useWalkthrough(Walkthrough.wordDetail);
  useUpdateCheck(bookCode, bookTitle, !updated);
  useFocusEffect(
    useCallback(() => {
      setChosenLevel("");
      dispatch(tabBar.setAnimation(false));
      return () => {
        dispatch(tabBar.setAnimation(true));
      };
    }, [dispatch]),
  );

  const leave = () =>
    alertAction({
      title: translations["Alert.Title.Warn"],
      content: translations["Alert.Content.UnlockScreen.ExitPage"],
      cancelPress: null,
      confirmPress: () => {
        if (bookData) replaceWith("BookDetail", { data: bookData, nav: true });
        else goBack();
      },
    });

  return (
    <View style={styles.page}>
      <Header themeColor={constant.THEME_COLOR} title={bookTitle} goBack={leave} />
      <UnlockMain book={book} levelCode={levelCode} setLevelCode={setChosenLevel} />
      <ExamIcon toggleModal={() => setIsExamOpen(!isExamOpen)} />
      <ExamModal
        modalVisible={isExamOpen}
        setModalVisible={setIsExamOpen}
        bookCode={bookCode}
        levelCode={levelCode}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: constant.BACKGROUND_COLOR },
});
