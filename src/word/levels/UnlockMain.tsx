import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { heldOf } from "@/kit/place";
import { goTo } from "@/kit/navigation";
import { useAppDispatch, useAppSelector } from "@/kit/store";
import { useParams } from "@/kit/useParams";
import type { Answer } from "@/kit/usePlace";
import type { WordLevelRow } from "@/data/words/WordLevel";
import { LoadingIndicator } from "@/widgets/loaders/LoadingIndicator";
import { FlatList } from "@/widgets/scrolling";
import { constant, space } from "@/widgets/theme";
import { actions as word } from "../state";
import type { OpenBook } from "../state";
import { DownloadFailed } from "../download/DownloadFailed";
import { CurrentLevel } from "./CurrentLevel";
import { PlainLevel } from "./PlainLevel";

type Props = {
  book: Answer<OpenBook>;
  /** Of the current level. A press on it opens its words. */
  levelCode: string;
  setLevelCode: (levelCode: string) => void;
};

/** The levels along their path. A book that isn't installed is installed first. */
export function UnlockMain({ book: answer, levelCode, setLevelCode }: Props) {
  const { bookCode, bookTitle } = useParams<"Unlock">();
  const dispatch = useAppDispatch();
  const { status, data: book } = answer;
  const installation = useAppSelector((state) => state.word.installation);
  const isMissing = status === "ready" && book?.levels.length === 0;

  // What the store tells before that is about an earlier installation.
  const [isStarted, setIsStarted] = useState(false);

  useEffect(() => {
    if (!isMissing) return;
    dispatch(word.installWordBook(bookCode));
    setIsStarted(true);
  }, [dispatch, isMissing, bookCode]);

  const open = ({ level_code, level_name }: WordLevelRow) => {
    goTo("WordsListScreen", { bookCode, levelCode: level_code, levelName: level_name });
    dispatch(
      word.openLevel({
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

  if (!book?.levels.length) {
    const fault =
      status === "failed"
        ? "database"
        : isStarted && heldOf(installation, bookCode).data?.fault;
    return fault ? (
      <View style={styles.middle}>
        <DownloadFailed
          fault={fault}
          onRetry={() => goTo("WordDownloadScreen", { bookCode, bookTitle })}
        />
      </View>
    ) : (
      <LoadingIndicator themeColor={constant.LAYER_TWO_BLUE} />
    );
  }

  return (
    <FlatList
      data={book.levels}
      keyExtractor={(level) => level.level_code}
      initialNumToRender={7}
      contentContainerStyle={styles.content}
      renderItem={({ item: level, index }) => {
        const isLast = index === book.levels.length - 1;
        return level.level_code === levelCode ? (
          <CurrentLevel
            level={level}
            isLast={isLast}
            hidesLearned={book.wordIsForExam}
            onPress={open}
          />
        ) : (
          <PlainLevel
            level={level}
            isLast={isLast}
            onPress={({ level_code }) => setLevelCode(level_code)}
          />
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
