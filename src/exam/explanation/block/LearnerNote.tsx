import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useAppDispatch, useAppSelector } from "@/kit/store";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { NeumorphismButton } from "@/widgets/buttons/NeumorphismButton";
import { TextInput } from "@/widgets/Text";
import { constant, type } from "@/widgets/theme";
import { actions } from "../../taking/state";
import { ExplanationTitle } from "./ExplanationTitle";

/** The learner's note on a question. Once stored, it is closed until the learner edits it. */
export function LearnerNote({ code }: { code: string }) {
  const dispatch = useAppDispatch();
  const { translations } = useTranslate();
  const stored = useAppSelector((state) => state.examArea.notes[code]?.note ?? "");
  const [note, setNote] = useState(stored);
  const [isEditing, setIsEditing] = useState(!stored);

  const press = () => {
    if (isEditing) dispatch(actions.updateNotes({ code, note }));
    setIsEditing(!isEditing);
  };

  return (
    <View style={styles.section}>
      <ExplanationTitle title={translations["Word.WordComponent.Note"]} />
      <TextInput
        multiline
        numberOfLines={10}
        accessibilityLabel={translations["Word.WordComponent.Note"]}
        placeholder={translations["Word.WordComponent.NotePlaceholder"]}
        placeholderTextColor="#b5b5b6"
        editable={isEditing}
        value={note}
        style={[styles.input, !isEditing && styles.closed]}
        onChangeText={setNote}
      />
      <NeumorphismButton
        text={translations[`Word.WordComponent.Note${isEditing ? "Done" : "Edit"}`]}
        neomorphStyle={styles.button}
        textStyle={type.fs16}
        hitSlop={8}
        onPress={press}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12, margin: 20 },
  input: {
    ...type.fs16,
    lineHeight: 24,
    height: 200,
    paddingHorizontal: 8,
    paddingVertical: 10,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: "#c5c5c5",
    backgroundColor: constant.WHITE,
    textAlignVertical: "top",
  },
  closed: { pointerEvents: "none", color: constant.LAYER_ONE_GRAY },
  button: {
    alignSelf: "flex-end",
    minWidth: 96,
    height: 28,
    marginVertical: 8,
    borderRadius: 10,
    shadowOpacity: 0.65,
  },
});
