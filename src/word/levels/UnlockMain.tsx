import { StyleSheet } from "react-native";
import { goTo } from "@/kit/navigation";
import { useAppDispatch } from "@/kit/store";
import { useParams } from "@/kit/useParams";
import type { WordLevelRow } from "@/data/words/WordLevel";
import { FlatList } from "@/widgets/scrolling";
import { actions as word } from "../state";
import type { OpenBook } from "../state";
import { CurrentLevel } from "./CurrentLevel";
import { PlainLevel } from "./PlainLevel";

type Props = {
  book: OpenBook;
  /** Of the current level. A press on it opens its words. */
  levelCode: string;
  setLevelCode: (levelCode: string) => void;
};

/** The levels along their path. */
export function UnlockMain({ book, levelCode, setLevelCode }: Props) {
  const { bookCode, bookTitle } = useParams<"Unlock">();
  const dispatch = useAppDispatch();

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
  // The last level can be scrolled clear of the exam button.
  content: { paddingHorizontal: "5%", paddingTop: 22, paddingBottom: 110 },
});
