import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { languageTagOf } from "@/data/languageCodes";
import type { MyWordRow } from "@/data/ownBooks/myWords";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { goTo } from "@/kit/navigation";
import { usePage } from "@/kit/page";
import { useAppDispatch } from "@/kit/store";
import { useParams } from "@/kit/useParams";
import { useLoaded } from "@/kit/useLoaded";
import { GrowingCircle, placeOf } from "@/shared/list/GrowingCircle";
import { SelectPanel } from "@/shared/list/panels/SelectPanel";
import { createOpenRow } from "@/shared/list/row/openRow";
import { useListToolbar, WordToolbar } from "@/shared/list/WordToolbar";
import { Header } from "@/widgets/headers/Header";
import { constant } from "@/widgets/theme";
import { ItemList } from "../shelf/list/ItemList";
import { useDeleteQuestion } from "../shelf/useDeleteQuestion";
import { displayModes, displayOptions, sortOptions } from "./listOptions";
import { MyWordCard } from "./MyWordCard";
import { actions, source } from "./state";

/** The words of a self-made book. */
export function MyWordsBookWordsScreen() {
  const { book } = useParams<"MyWordsBookWordsScreen">();
  const { isInFront } = usePage();
  const { translations } = useTranslate();
  const dispatch = useAppDispatch();
  const askToDelete = useDeleteQuestion();
  const open = useLoaded(source, { bookID: book.id });
  const sort = open.data?.sort ?? 0;

  const [mode, setMode] = useState(0);
  const [turns, setTurns] = useState<Record<MyWordRow["id"], number>>({});
  const [panel, setPanel] = useState<"show" | "sort" | null>(null);
  const [opening, setOpening] = useState<{ wordID: string; x: number; y: number }>();
  const [openRow] = useState(createOpenRow);

  /** A press beside an open row only shuts it. */
  const onlyShuts = () => openRow.isSwiping() || openRow.close();
  const closePanel = () => setPanel(null);
  const displays = displayOptions(book.language);
  const sorts = sortOptions(book.language);
  const toolbar = useListToolbar(displays[mode].title, sorts[sort].title);

  const openDetail = () => {
    if (!opening) return;
    if (isInFront())
      goTo("MyWordsBookWordDetailScreen", { book, wordID: opening.wordID });
    setTimeout(() => setOpening(undefined), 200);
  };

  const rowOf = (word: MyWordRow) => {
    const { id } = word;
    const turn = turns[id] ?? 0;
    return (
      <MyWordCard
        word={word}
        side={displayModes[mode][turn]}
        lang={languageTagOf(book.language)}
        openRow={openRow}
        onCardPress={() =>
          onlyShuts() ||
          setTurns({ ...turns, [id]: (turn + 1) % displayModes[mode].length })
        }
        onPlusBtnPress={(event) => {
          if (onlyShuts()) return;
          setOpening({ wordID: id, ...placeOf(event) });
          if (!word.beViewed) dispatch(actions.setViewed(book.id, id));
        }}
        onDeleteBtnPress={() =>
          askToDelete(
            translations["MyWord.BookWordsScreen.DeleteMyWordTitle"],
            translations["MyWord.BookWordsScreen.DeleteMyWordDesc"],
            () => dispatch(actions.deleteWord(book.id, id)),
          )
        }
      />
    );
  };

  return (
    <View style={styles.page}>
      <View style={styles.header}>
        <Header themeColor={constant.THEME_COLOR} title={book.title} />
      </View>
      <View style={styles.toolbar}>
        <WordToolbar
          data={toolbar}
          onBtnPress={(id) => {
            openRow.close();
            setPanel(id === "show" ? "show" : "sort");
          }}
        />
      </View>
      <ItemList
        of={open}
        capacity={book.capacity}
        addTitle="新增單字"
        onAdd={() => onlyShuts() || goTo("MyWordsBookWordEditScreen", { book })}
        renderItem={rowOf}
      />

      {opening && <GrowingCircle x={opening.x} y={opening.y} onCovered={openDetail} />}

      <SelectPanel
        title="顯示方式"
        options={displays}
        checked={mode}
        show={panel === "show"}
        closeModal={(isConfirmed, id) => {
          closePanel();
          if (!isConfirmed) return;
          setTurns({});
          setMode(id);
        }}
      />
      <SelectPanel
        title="排序"
        options={sorts}
        checked={sort}
        show={panel === "sort"}
        closeModal={(isConfirmed, id) => {
          closePanel();
          if (isConfirmed) dispatch(actions.sortBy(book.id, id));
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: constant.BACKGROUND_COLOR, overflow: "hidden" },
  /** The growing circle passes below it. */
  header: { zIndex: 3 },
  toolbar: { paddingTop: 12 },
});
