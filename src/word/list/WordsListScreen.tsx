import { useCallback, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import type { GestureResponderEvent } from "react-native";
import { useReducedMotion } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { goTo } from "@/kit/navigation";
import { useAppDispatch, useAppSelector } from "@/kit/store";
import { usePage } from "@/kit/page";
import { useParams } from "@/kit/useParams";
import { isLanguageCode } from "@/data/languageCodes";
import type { DecoratedWord } from "@/data/words/DecoratedWord";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { AudioPlayer } from "@/shared/playlist/AudioPlayer";
import { usePlaylist } from "@/shared/playlist/usePlaylist";
import { GrowingCircle, placeOf } from "@/shared/list/GrowingCircle";
import { layoutScale } from "@/shared/list/layoutScale";
import { WordToolbar } from "@/shared/list/WordToolbar";
import { SelectPanel } from "@/shared/list/panels/SelectPanel";
import { createOpenRow } from "@/shared/list/row/openRow";
import { Header } from "@/widgets/headers/Header";
import { LoadFailed } from "@/widgets/LoadFailed";
import { FlatList } from "@/widgets/scrolling";
import { constant } from "@/widgets/theme";
import { actions as sides } from "./sides";
import { ExamIcon } from "../exam/launcher/ExamIcon";
import { ExamModal } from "../exam/launcher/ExamModal";
import { selectBook, selectList } from "../state";
import { AnalysisPanel } from "./analysis/AnalysisPanel";
import { detailRoutes } from "./detailRoutes";
import { MuteIcon } from "./MuteIcon";
import { displayModes } from "./options/displayModes";
import {
  useSortTitleOptions,
  useToolbarOptions,
  useWordTitleOptions,
} from "./options/useListOptions";
import { cardHeight, WordRow } from "./WordRow";
import { useSortedWords } from "./useSortedWords";
import { useWordPresses } from "./useWordPresses";
import { wordAudio } from "./wordAudio";

const rowHeight = cardHeight + 9;

/** The words of a level. */
export function WordsListScreen() {
  const { bookCode, levelCode, levelName } = useParams<"WordsListScreen">();
  const { isInFront } = usePage();
  const { translations } = useTranslate();
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const { words, hasFailed, load, sort, sortBy } = useSortedWords(bookCode, levelCode);
  const list = useAppSelector(selectList(bookCode, levelCode)).data;
  const book = useAppSelector(selectBook(bookCode)).data;
  const { languageCode = "", bookName = "" } = list ?? book ?? {};

  const [mode, setMode] = useState(0);
  const [panel, setPanel] = useState<"show" | "sort" | "analysis" | "exam" | null>(null);
  const [analysed, setAnalysed] = useState<DecoratedWord | null>(null);
  const [opening, setOpening] = useState<{ index: number; x: number; y: number }>();

  const rows = useRef<FlatList<DecoratedWord>>(null);
  const [openRow] = useState(createOpenRow);
  const presses = useWordPresses(bookCode, openRow, {
    showAnalysis: useCallback((pressed: DecoratedWord) => {
      setAnalysed(pressed);
      setPanel("analysis");
    }, []),
    openDetail: useCallback((index: number, event: GestureResponderEvent) => {
      setOpening({ index, ...placeOf(event) });
    }, []),
  });
  const isStill = useReducedMotion();
  usePlaylist({
    items: words,
    audioOf: wordAudio,
    showRow: (index) =>
      rows.current?.scrollToIndex({ index, viewPosition: 0.5, animated: !isStill }),
  });

  const openDetail = () => {
    if (!opening) return;
    const route = isLanguageCode(languageCode)
      ? detailRoutes[languageCode]
      : "WordsDetail";
    if (isInFront()) goTo(route, { bookName, bookCode, wordIndex: opening.index, words });
    setTimeout(() => setOpening(undefined), 200);
  };

  const toolbar = useToolbarOptions(languageCode, mode, sort);
  const closePanel = () => setPanel(null);

  return (
    <View style={styles.page}>
      <Header themeColor={constant.THEME_COLOR} title={levelName} />
      <View style={styles.content}>
        <View style={styles.toolbar}>
          <WordToolbar
            data={toolbar}
            onBtnPress={(id) => {
              openRow.close();
              setPanel(id === "show" ? "show" : "sort");
            }}
          />
        </View>
        <FlatList
          ref={rows}
          data={words}
          keyExtractor={({ id }) => id}
          getItemLayout={(_words, index) => ({
            length: rowHeight,
            offset: rowHeight * index,
            index,
          })}
          windowSize={7}
          ListEmptyComponent={
            hasFailed ? (
              <LoadFailed
                text={translations["Alert.Content.CannotConnectDatabase"]}
                onRetry={load}
              />
            ) : null
          }
          ListFooterComponent={<View style={styles.footer} />}
          renderItem={({ item, index }) => (
            <View style={styles.row}>
              <WordRow
                bookCode={bookCode}
                word={item}
                index={index}
                steps={displayModes[mode]}
                openRow={openRow}
                presses={presses}
              />
            </View>
          )}
        />
        <MuteIcon />
        <ExamIcon toggleModal={() => openRow.close() || setPanel("exam")} />
      </View>
      <View style={[styles.player, { paddingBottom: bottom }]}>
        <AudioPlayer />
      </View>

      {opening && <GrowingCircle x={opening.x} y={opening.y} onCovered={openDetail} />}

      <SelectPanel
        title="顯示方式"
        options={useWordTitleOptions(languageCode)}
        checked={mode}
        show={panel === "show"}
        closeModal={(isConfirmed, id) => {
          closePanel();
          if (!isConfirmed) return;
          dispatch(sides.resetViewModeIndexes());
          setMode(id);
        }}
      />
      <SelectPanel
        title="排序"
        options={useSortTitleOptions(languageCode)}
        checked={sort}
        show={panel === "sort"}
        closeModal={(isConfirmed, id) => {
          closePanel();
          if (!isConfirmed) return;
          dispatch(sides.resetViewModeIndexes());
          sortBy(id);
        }}
      />
      <AnalysisPanel
        show={panel === "analysis"}
        word={analysed?.word ?? ""}
        chartData={analysed?.analysis ?? []}
        languageCode={languageCode}
        closeModal={closePanel}
      />
      <ExamModal
        modalVisible={panel === "exam"}
        setModalVisible={closePanel}
        bookCode={bookCode}
        levelCode={levelCode}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: constant.BACKGROUND_COLOR },
  content: { flex: 1 },
  toolbar: { paddingVertical: 12 },
  row: {
    height: rowHeight,
    justifyContent: "center",
    paddingHorizontal: 19 * layoutScale,
  },
  footer: { height: 190 },
  player: { backgroundColor: constant.LAYER_ONE_BLUE },
});
