import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSharedValue, withTiming } from "react-native-reanimated";
import correct from "@/assets/screen/Word/word_icon_correct.png";
import wrong from "@/assets/screen/Word/word_icon_wrong.png";
import { usePage } from "@/kit/page";
import { useAppSelector } from "@/kit/store";
import { useParams } from "@/kit/useParams";
import type { DecoratedWord } from "@/data/words/DecoratedWord";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useAlert } from "@/i18n/useAlert";
import { WordDetailModal } from "@/shared/word/popup/WordDetailModal";
import { isViewed } from "@/shared/wordRecord/marks";
import { useMarkViewed } from "@/shared/wordRecord/useMarkViewed";
import { NeumorphismButton } from "@/widgets/buttons/NeumorphismButton";
import { NeumorphismImageButton } from "@/widgets/buttons/NeumorphismImageButton";
import { Header } from "@/widgets/headers/Header";
import { ScrollView } from "@/widgets/scrolling";
import { Colors, constant } from "@/widgets/theme";
import { Card, cardHeight } from "./Card";
import { wordAt } from "./judge";
import type { Side } from "./judge";
import { SwipeCard } from "./SwipeCard";
import type { SwipeCardHandle } from "./SwipeCard";
import { useDeck } from "./useDeck";

/** Is this the word's meaning? The words of a list as a deck of cards, round after round. */
export function WordCardScreen() {
  const { goBack } = usePage();
  const { index, languageCode } = useParams<"WordCard">();
  const { translations } = useTranslate();
  const alert = useAlert();
  const top = useRef<SwipeCardHandle>(null);
  const gone = useSharedValue(0);
  const [told, setTold] = useState<DecoratedWord | null>(null);

  const { bookCode, bookName, deck, isFree, throwTop, topIsGone } = useDeck(index, {
    onComeBack: () => top.current?.comeBack(),
    onEndOfRound: () =>
      alert({
        title: translations["Word.CardDeck.Done"],
        content: translations["Word.CardDeck.Leave"],
        cancelPress: null,
        confirmPress: goBack,
      }),
  });
  const word = wordAt(deck, deck.turn);
  const isPlusLit = useAppSelector((state) => isViewed(state, bookCode, word));
  const markViewed = useMarkViewed(bookCode);

  useEffect(() => {
    // The new card beneath is drawn at full size, then sinks to its place.
    gone.value = withTiming(0, { duration: 150 });
  }, [deck.turn, gone]);

  const mark = (side: Side) => {
    if (isFree) top.current?.throwTo(side);
  };
  const openDetail = () => {
    setTold(word);
    markViewed(word);
  };

  return (
    <View style={styles.page}>
      <Header themeColor={constant.THEME_COLOR} title={bookName} />
      {/* A turned phone has no room for cards and buttons at once. */}
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.deck}>
          {[deck.turn + 1, deck.turn].map((turn) => {
            const { id, cardExam } = wordAt(deck, turn);
            const isTop = turn === deck.turn;
            return (
              <SwipeCard
                key={turn}
                ref={isTop ? top : undefined}
                isTop={isTop}
                disabled={!isTop || !isFree}
                gone={gone}
                onThrow={throwTop}
                onGone={topIsGone}
              >
                <Card
                  card={cardExam}
                  isRevealed={isTop && deck.revealed.has(id)}
                  languageCode={languageCode}
                />
              </SwipeCard>
            );
          })}
        </View>
        <View style={styles.buttons}>
          <NeumorphismImageButton
            accessibilityLabel={translations["Word.CardDeck.Wrong"]}
            imgSource={wrong}
            width={60}
            height={60}
            neomorphStyle={styles.round}
            onPress={() => mark("left")}
          />
          <NeumorphismButton
            text="+"
            width={60}
            height={60}
            borderRadius={30}
            fontSize={50}
            textStyle={[styles.plus, isPlusLit && styles.viewed]}
            onPress={openDetail}
          />
          <NeumorphismImageButton
            accessibilityLabel={translations["Word.CardDeck.Right"]}
            imgSource={correct}
            width={60}
            height={60}
            neomorphStyle={styles.round}
            onPress={() => mark("right")}
          />
        </View>
      </ScrollView>
      <WordDetailModal
        modalVisible={told !== null}
        closeModalCallback={() => setTold(null)}
        word={told}
        colorStyle={Colors.wordTheme}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: constant.BACKGROUND_COLOR, overflow: "hidden" },
  content: { flexGrow: 1, justifyContent: "space-evenly", rowGap: 16, paddingBottom: 16 },
  deck: { height: cardHeight, alignItems: "center" },
  buttons: { flexDirection: "row", justifyContent: "space-evenly" },
  round: { borderRadius: 30 },
  plus: { lineHeight: 56, color: constant.LAYER_TWO_GRAY },
  viewed: { color: constant.LAYER_TWO_BLUE },
});
