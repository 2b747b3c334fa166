/*
 * Collects a subject, a question and photos for a new thread and hands them to `sendMessage`,
 * which comes from the page, as does `onSent`. The form owns all three values, and its fields
 * change them through setters. The subject comes from a panel that offers the member's books and a
 * last option for free text. Empty fields are marked only after the first press on the send
 * button.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useQuery } from "@/kit/useQuery";
import { useTranslate } from "@/i18n/LocalizationProvider";
import type { Photo } from "@/platform/photos";
import { SelectPanel } from "@/shared/list/panels/SelectPanel";
import { FormScroll } from "@/widgets/FormScroll";
import { Icon } from "@/widgets/Icon";
import { Press } from "@/widgets/Press";
import { Text } from "@/widgets/Text";
import { Colors, colors, constant, space, type } from "@/widgets/theme";
import { SubmitButton } from "../form/SubmitButton";
import { CustomerService } from "./CustomerService";
import { mostPhotos, PhotoRows } from "./PhotoRows";
import { missingField, QuestionInput } from "./QuestionInput";
import { getBookData } from "./subjects";
import type { SendMessage } from "./useSendMessage";

type Props = { sendMessage: SendMessage; onSent: () => void };

/** Begins a new thread of messages. */
export function ContactForm({ sendMessage, onSent }: Props) {
  const { translations } = useTranslate();
  const [subject, setSubject] = useState("");
  const [question, setQuestion] = useState("");
  // Photos may stay empty: unlike the two texts, they are never marked as missing.
  const [photos, setPhotos] = useState<Photo[]>([]);

  /** From the first try on, the form shows what is still missing. */
  const [isTried, setIsTried] = useState(false);

  // Marks the form as tried before anything else, so that an empty subject or question gets its
  // border whatever `sendMessage` does with them.
  const send = () => {
    setIsTried(true);
    sendMessage({
      texts: [subject, question],
      photos,
      mainID: 0,
      // The closure keeps the subject and question of the render in which the button was pressed.
      // Typing on while the photos are uploaded doesn't change what is posted.
      post: (images, writer) =>
        CustomerService.NewIssue(subject, question, images, writer),
      onSent,
    });
  };

  return (
    <FormScroll style={styles.form}>
      <SubjectField
        subject={subject}
        setSubject={setSubject}
        isMissing={isTried && !subject}
      />
      <QuestionInput
        value={question}
        onChangeText={setQuestion}
        isMissing={isTried && !question}
      />
      <PhotoRows photos={photos} setPhotos={setPhotos} />
      <View>
        <Text style={styles.tip}>{translations["Member.Custom.TipText1"]}</Text>
        <Text style={styles.tip}>
          {translations["Member.Custom.TipText2-1"]}
          {mostPhotos}
          {translations["Member.Custom.TipText2-2"]}
        </Text>
      </View>
      <SubmitButton text={translations["Member.Custom.SendOut"]} onPress={send} />
    </FormScroll>
  );
}

type SubjectProps = {
  subject: string;
  setSubject: (subject: string) => void;
  isMissing: boolean;
};

/** One of the member's books, or whatever they type. */
function SubjectField({ subject, setSubject, isMissing }: SubjectProps) {
  const { translations } = useTranslate();
  // Until the books are read, or if that fails, the list is empty and the panel offers just the
  // free text, with id 0.
  const books = useQuery(getBookData).data ?? [];
  // -1 is the id of no option, so nothing is checked at first.
  const [checked, setChecked] = useState(-1);
  const [isOpen, setIsOpen] = useState(false);
  const label = translations["Member.Custom.Title"];

  // Each id is the option's place in this array, which `close` relies on. With two books they have
  // ids 0 and 1, and the free text gets 2.
  const options = [
    ...books.map((title, id) => ({ id, title })),
    { id: books.length, title: translations["Member.Custom.Other"], type: "textInput" },
  ];
  // Closes the panel in any case, but keeps the former subject when the choice isn't confirmed or
  // the id fits no option.
  const close = (isConfirmed: boolean, id: number, typed = "") => {
    setIsOpen(false);
    if (!isConfirmed || !options[id]) return;
    setChecked(id);
    // For the free text there is no book at that place, so the typed words are taken: with two
    // books, id 2 gives `typed`, while id 1 gives the second title.
    setSubject(books[id] ?? typed);
  };

  return (
    <View style={styles.field}>
      <Text style={styles.label}>{label}</Text>
      <Press
        accessibilityLabel={`${label} ${subject}`}
        style={[styles.subject, isMissing && missingField]}
        onPress={() => setIsOpen(true)}
      >
        <Text numberOfLines={1} style={[styles.subjectText, !subject && styles.hint]}>
          {subject || translations["Member.Custom.SelectQs"]}
        </Text>
        <Icon name="caret-down" size={16} color={colors.gray01} />
      </Press>
      <SelectPanel
        title={translations["Member.Custom.SelectQs"]}
        keepsChoice
        checked={checked}
        options={options}
        show={isOpen}
        closeModal={close}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: space.md, padding: space.page, paddingBottom: 100 },
  field: { gap: space.sm },
  label: { ...type.fs16B, color: Colors.darkText },
  subject: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.sm,
    minHeight: 44,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: constant.WHITE,
  },
  subjectText: { ...type.fs16, flex: 1, color: Colors.darkText },
  hint: { color: "#b5b5b6" },
  tip: { fontSize: 13, lineHeight: 20, color: colors.gray01 },
});
