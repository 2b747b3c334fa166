import { StyleSheet, View } from "react-native";
import { FlatList } from "@/widgets/scrolling";
import { goTo } from "@/kit/navigation";
import { actions as learn } from "@/kit/slices/learn";
import { useAppDispatch, useAppSelector } from "@/kit/store";
import { useParams } from "@/kit/useParams";
import type { WordLevelRow } from "@/data/words/WordLevel";
import { LoadingIndicator } from "@/widgets/loaders/LoadingIndicator";
import { constant, space } from "@/widgets/theme";
import { actions as word } from "../state";
import { DownloadFailed } from "../download/DownloadFailed";
import { CurrentLevel } from "./CurrentLevel";
import { PlainLevel } from "./PlainLevel";

/** The levels along their path. One is the current one: a press on it opens its words. */
export function UnlockMain() {
  const { bookCode, bookTitle } = useParams<"Unlock">();
  const dispatch = useAppDispatch();
  const { wordLevels, levelCode, wordIsForExam, downloadFailed } = useAppSelector(
    (state) => state.word,
  );

  const choose = ({ level_code, level_name }: WordLevelRow) =>
    dispatch(word.updateState({ levelCode: level_code, levelName: level_name }));

  const open = ({ level_code, level_name }: WordLevelRow) => {
    // The words don't wait for what is only written down.
    goTo("WordsListScreen", { bookCode, levelCode: level_code, levelName: level_name });
    dispatch(word.updateLevelStartDate(bookCode, level_code));
    dispatch(
      learn.addRecord({
        area: "word",
        book_code: bookCode,
        book_name: bookTitle,
        volume: "",
        page_number: "",
        track_number: "",
        level_code,
        level_name,
        type: "word",
      }),
    );
  };

  // The store may still hold the levels of the book before.
  if (wordLevels[0]?.book_code !== bookCode) {
    return downloadFailed ? (
      <View style={styles.middle}>
        <DownloadFailed
          onRetry={() => goTo("WordDownloadScreen", { bookCode, bookTitle })}
        />
      </View>
    ) : (
      <LoadingIndicator themeColor={constant.LAYER_TWO_BLUE} />
    );
  }

  const currentCode = levelCode || wordLevels[0].level_code;
  return (
    <FlatList
      data={wordLevels}
      keyExtractor={(level) => level.level_code}
      initialNumToRender={7}
      contentContainerStyle={styles.content}
      renderItem={({ item: level, index }) => {
        const isLast = index === wordLevels.length - 1;
        return level.level_code === currentCode ? (
          <CurrentLevel
            level={level}
            isLast={isLast}
            hidesLearned={wordIsForExam}
            onPress={open}
          />
        ) : (
          <PlainLevel level={level} isLast={isLast} onPress={choose} />
        );
      }}
    />
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, justifyContent: "center", padding: space.page },
  // The last level can be scrolled clear of the exam button.
  content: { paddingHorizontal: "5%", paddingTop: 22, paddingBottom: 110 },
});
