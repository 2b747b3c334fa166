import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import type { DecoratedWord } from "@/data/words/DecoratedWord";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useAppDispatch, useAppSelector } from "@/kit/store";
import { blockStyles } from "@/shared/word/blocks/blockStyles";
import { noteOn } from "@/shared/wordRecord/marks";
import { actions as wordRecord } from "@/shared/wordRecord/state";
import { NeumorphismButton } from "@/widgets/buttons/NeumorphismButton";
import { Text, TextInput } from "@/widgets/Text";
import { constant, type } from "@/widgets/theme";

type Props = {
  bookCode: string;
  word: DecoratedWord;
  /** The learner has come to the note, or left it. */
  onWriting: (isWriting: boolean) => void;
};

/** The learner's note on a word. Once stored, it is closed until the learner edits it. */
export function NoteBlock({ bookCode, word, onWriting }: Props) {
  const { translations } = useTranslate();
  const dispatch = useAppDispatch();
  const input = useRef<TextInput>(null);
  const stored = useAppSelector((state) => noteOn(state, bookCode, word));
  const [text, setText] = useState(stored);
  const [isEditing, setIsEditing] = useState(false);
  const hasNote = stored.trim() !== "";
  const isOpen = isEditing || !hasNote;

  // A stored note is closed. One that can't be stored stays open, as it was typed.
  useEffect(() => setIsEditing(false), [stored]);
  useEffect(() => {
    if (isEditing) input.current?.focus();
  }, [isEditing]);

  const press = () => {
    if (!isOpen) {
      setIsEditing(true);
    } else if (text === stored) {
      setIsEditing(false);
    } else if (isEditing || text.trim()) {
      dispatch(wordRecord.updateWordDetailNotes(bookCode, word.word_code, text));
    }
  };

  return (
    <>
      <Text style={[blockStyles.title, styles.title]}>
        {translations["Word.WordComponent.Note"]}
      </Text>
      <View style={[blockStyles.card, styles.card]}>
        <TextInput
          ref={input}
          multiline
          numberOfLines={10}
          accessibilityLabel={translations["Word.WordComponent.Note"]}
          placeholder={translations["Word.WordComponent.NotePlaceholder"]}
          placeholderTextColor="#898989"
          editable={isOpen}
          value={text}
          style={[styles.input, !isOpen && styles.closed]}
          onChangeText={setText}
          onFocus={() => onWriting(true)}
          onBlur={() => onWriting(false)}
        />
      </View>
      <View style={styles.button}>
        <NeumorphismButton
          text={
            translations[
              isEditing
                ? "Word.WordComponent.NoteDone"
                : hasNote
                  ? "Word.WordComponent.NoteEdit"
                  : "Alert.Title.Check"
            ]
          }
          height={30}
          borderRadius={7}
          fontSize={18}
          pressInShadowOpacity={0.65}
          pressOutShadowOpacity={0.65}
          neomorphStyle={styles.face}
          onPress={press}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  title: { marginLeft: 0, marginBottom: 2 },
  card: { marginTop: 0 },
  input: {
    ...type.fs16,
    lineHeight: 24,
    height: 96,
    padding: 8,
    textAlignVertical: "top",
  },
  closed: { pointerEvents: "none", color: constant.LAYER_ONE_GRAY },
  button: { alignItems: "flex-end", marginTop: 8, marginBottom: 16 },
  face: { minWidth: 84, paddingHorizontal: 10 },
});
