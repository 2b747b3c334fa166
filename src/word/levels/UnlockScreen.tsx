import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useState } from "react";
import { StyleSheet, View } from "react-native";
import { anewAtEachOpening } from "@/kit/anewAtEachOpening";
import { goTo } from "@/kit/navigation";
import { usePage } from "@/kit/page";
import { actions as tabBar } from "@/kit/slices/tabBar";
import { useAppDispatch } from "@/kit/store";
import { useParams } from "@/kit/useParams";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useAlert } from "@/i18n/useAlert";
import { Header } from "@/widgets/headers/Header";
import { LoadingIndicator } from "@/widgets/loaders/LoadingIndicator";
import { constant, space } from "@/widgets/theme";
import { Walkthrough } from "@/widgets/walkthrough/guides";
import { useWalkthrough } from "@/widgets/walkthrough/useWalkthrough";
import { DownloadFailed } from "../download/DownloadFailed";
import { ExamIcon } from "../exam/launcher/ExamIcon";
import { ExamModal } from "../exam/launcher/ExamModal";
import { UnlockMain } from "./UnlockMain";
import { useBookLevels } from "./useBookLevels";
import { useUpdateCheck } from "./useUpdateCheck";

/** The levels of a word book. */
export const UnlockScreen = anewAtEachOpening(function Unlock() {
  const { goBack, replaceWith } = usePage();
  const { bookCode, bookTitle, bookData, updated = false } = useParams<"Unlock">();
  const { translations } = useTranslate();
  const alertAction = useAlert();
  const dispatch = useAppDispatch();
  const { book, fault } = useBookLevels(bookCode);
  const [chosenLevel, setChosenLevel] = useState("");
  const levelCode = chosenLevel || book?.levels[0].level_code || "";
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
      {book ? (
        <UnlockMain book={book} levelCode={levelCode} setLevelCode={setChosenLevel} />
      ) : fault ? (
        <View style={styles.middle}>
          <DownloadFailed
            fault={fault}
            onRetry={() => goTo("WordDownloadScreen", { bookCode, bookTitle })}
          />
        </View>
      ) : (
        <LoadingIndicator themeColor={constant.LAYER_TWO_BLUE} />
      )}
      <ExamIcon toggleModal={() => setIsExamOpen(!isExamOpen)} />
      <ExamModal
        modalVisible={isExamOpen}
        setModalVisible={setIsExamOpen}
        bookCode={bookCode}
        levelCode={levelCode}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: constant.BACKGROUND_COLOR },
  middle: { flex: 1, justifyContent: "center", padding: space.page },
});
