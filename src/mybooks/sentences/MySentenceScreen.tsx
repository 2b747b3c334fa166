import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { goTo } from "@/kit/navigation";
import { useAppDispatch } from "@/kit/store";
import { useParams } from "@/kit/useParams";
import { useLoaded } from "@/kit/useLoaded";
import { createOpenRow } from "@/shared/list/row/openRow";
import { Header } from "@/widgets/headers/Header";
import { constant } from "@/widgets/theme";
import { ItemList } from "../shelf/list/ItemList";
import { useDeleteQuestion } from "../shelf/useDeleteQuestion";
import { MySentenceCard } from "./MySentenceCard";
import { actions, source } from "./state";

/** The sentences of a self-made card. */
export function MySentenceScreen() {
  const { card } = useParams<"MySentence">();
  const { translations } = useTranslate();
  const dispatch = useAppDispatch();
  const askToDelete = useDeleteQuestion();
  const open = useLoaded(source, { bookID: card.id });
  const [openRow] = useState(createOpenRow);

  return (
    <View style={styles.page}>
      <Header themeColor={constant.THEME_COLOR} title={card.title} />
      <ItemList
        of={open}
        capacity={card.capacity}
        addTitle={translations["Conversation.MySentence.Create"]}
        // A press beside an open row only shuts it.
        onAdd={() =>
          openRow.isSwiping() || openRow.close() || goTo("MySentenceEdit", { card })
        }
        renderItem={(sentence) => (
          <MySentenceCard
            data={sentence}
            openRow={openRow}
            onEditBtnPress={() => goTo("MySentenceEdit", { card, sentence })}
            onDeleteBtnPress={() =>
              askToDelete(
                translations["Conversation.MySentence.Delete.Title"],
                translations["Conversation.MySentence.Delete.Desc"],
                () => dispatch(actions.deleteSentence(card.id, sentence.id)),
              )
            }
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: constant.BACKGROUND_COLOR, overflow: "hidden" },
});
