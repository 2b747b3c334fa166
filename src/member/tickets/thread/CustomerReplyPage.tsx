import { memo, useCallback, useMemo, useState } from "react";
import { StyleSheet, View } from "react-native";
import { ticketsChanged } from "@/data/supportTickets";
import { useTranslate } from "@/i18n/LocalizationProvider";
import type { Photo } from "@/platform/photos";
import { FlatConfirmBtn } from "@/shared/list/panels/FlatConfirmBtn";
import { FormScroll } from "@/widgets/FormScroll";
import { LoadingCircle } from "@/widgets/loaders/LoadingCircle";
import { Text } from "@/widgets/Text";
import { Colors, space, type } from "@/widgets/theme";
import { useSubmit } from "../../form/useSubmit";
import { CustomerService } from "../CustomerService";
import type { Issue, IssueDetail } from "../CustomerService";
import { PhotoRows } from "../PhotoRows";
import { QuestionInput } from "../QuestionInput";
import { useSendMessage } from "../useSendMessage";
import { Entrance } from "./Entrance";
import {
  DayLine,
  MemberMessage,
  messagePadding,
  ServiceCard,
  ServiceMessage,
} from "./Messages";
import { PhotoSwiper } from "./PhotoSwiper";
import { useArrivals } from "./useArrivals";
import { picturesIn, threadEntries } from "./threadEntries";
import type { ThreadEntry } from "./threadEntries";

type Props = { issue: Issue; detail: IssueDetail };

/** What stands below the messages. */
type Ending = "question" | "form" | "nothing";

/** A thread, and how it goes on: it is closed, or the member writes again. */
export function CustomerReplyPage({ issue, detail }: Props) {
  const [thread, setThread] = useState(detail);
  const [ending, setEnding] = useState<Ending>(
    issue.state === "open" ? "question" : "nothing",
  );
  const [text, setText] = useState("");
  const [photos, setPhotos] = useState<Photo[]>([]);
  const [viewed, setViewed] = useState({ isOpen: false, address: "" });
  const view = useCallback((address: string) => setViewed({ isOpen: true, address }), []);
  const { isBusy, sendMessage, tellNotSent } = useSendMessage();
  const closing = useSubmit();
  const { translations } = useTranslate();

  const entries = useMemo(() => threadEntries(thread), [thread]);
  const arrived = useArrivals(entries.length + 1);
  const pictures = picturesIn(entries);

  const markSolved = () =>
    closing.submit(async () => {
      setEnding("nothing");
      const done = await CustomerService.IssueDone(issue.id).catch(() => null);
      if (done) return ticketsChanged();
      tellNotSent();
      setEnding("question");
    });

  const send = () =>
    sendMessage({
      texts: [text],
      photos,
      mainID: issue.id,
      post: (images, writer) =>
        CustomerService.IssueReply(issue.id, issue.title, text, images, writer),
      onSent: (sent) => {
        if (sent.detail) setThread(sent.detail);
        setEnding("nothing");
        ticketsChanged();
      },
    });

  return (
    <View style={styles.page}>
      <Entrance from="nowhere">
        <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
          {issue.title}
        </Text>
      </Entrance>
      <FormScroll style={styles.thread}>
        {entries.slice(0, arrived).map((entry, place) => (
          <Entrance key={place} from={sideOf[entry.kind]}>
            <Entry entry={entry} onPicturePress={view} />
          </Entrance>
        ))}
        {ending === "question" && arrived > entries.length && (
          <Entrance from="left">
            <ServiceCard>
              <Text style={styles.question}>{translations["Member.Custom.Message"]}</Text>
              <FlatConfirmBtn
                data={[
                  { id: 0, title: translations["Member.Custom.OtherQs"] },
                  { id: 1, title: translations["Member.Custom.Solved"] },
                ]}
                containerStyle={styles.choices}
                onPress={(id) => (id === 0 ? setEnding("form") : markSolved())}
              />
            </ServiceCard>
          </Entrance>
        )}
        {ending === "form" && (
          <View style={styles.form}>
            <QuestionInput value={text} onChangeText={setText} />
            <PhotoRows photos={photos} setPhotos={setPhotos} />
            <FlatConfirmBtn
              data={[
                { id: 0, title: translations["Member.Custom.Cancel"] },
                { id: 1, title: translations["Member.Custom.SendOut"] },
              ]}
              textStyles={[null, styles.send]}
              onPress={(id) => (id === 0 ? setEnding("question") : send())}
            />
          </View>
        )}
      </FormScroll>
      {isBusy && <LoadingCircle />}
      <PhotoSwiper
        show={viewed.isOpen}
        setShow={(isOpen) => setViewed({ ...viewed, isOpen })}
        data={pictures}
        beginIndex={Math.max(pictures.indexOf(viewed.address), 0)}
      />
    </View>
  );
}

const sideOf = { day: "nowhere", member: "right", service: "left" } as const;

type EntryProps = { entry: ThreadEntry; onPicturePress: (address: string) => void };

/** Drawn once, whatever else happens on the page: replies hold whole documents. */
const Entry = memo(function Entry({ entry, onPicturePress }: EntryProps) {
  switch (entry.kind) {
    case "day":
      return <DayLine day={entry.day} />;
    case "member":
      return <MemberMessage {...entry} onPicturePress={onPicturePress} />;
    case "service":
      return <ServiceMessage {...entry} onPicturePress={onPicturePress} />;
  }
});

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, backgroundColor: Colors.background },
  title: {
    ...type.fs16B,
    paddingVertical: 12,
    paddingHorizontal: space.page,
    textAlign: "center",
    color: Colors.darkText,
  },
  thread: {
    gap: space.md,
    padding: space.page,
    paddingTop: space.sm,
    paddingBottom: 100,
  },
  question: { ...type.fs16, lineHeight: 24, color: Colors.darkText },
  choices: { marginHorizontal: -messagePadding, marginBottom: -messagePadding },
  form: {
    gap: space.md,
    paddingTop: space.md,
    borderTopWidth: 1,
    borderTopColor: Colors.neomorph.dark,
  },
  send: { color: Colors.themeColor },
});
