/*
 * Draws the support page as two tabs, a form for a new thread and the list of threads, with the
 * opened thread laid over both. A press on a card hands its issue and view to `open`; the turning
 * card then covers the list, and calls `show` once it has turned. When `detail` is there, the
 * reply page is drawn above that card. Sending a message or changing the tab goes through
 * `useTab`, which drops the opened thread first.
 */
import { useRoute } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import type { AreaRoutes } from "@/kit/routes";
import { ticketsChanged } from "@/data/supportTickets";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { PageWithPlayer } from "@/shared/playerButton/PageWithPlayer";
import { KeyBoardAvoidingWrapper } from "@/widgets/KeyBoardAvoidingWrapper";
import { LoadingCircle } from "@/widgets/loaders/LoadingCircle";
import { NothingHere } from "@/widgets/NothingHere";
import { Press } from "@/widgets/Press";
import { ReadFailed } from "@/widgets/ReadFailed";
import { Text } from "@/widgets/Text";
import { Colors, constant, space, type } from "@/widgets/theme";
import { useBackMember } from "../useBackMember";
import { ContactForm } from "./ContactForm";
import { CustomerIssueList } from "./CustomerIssueList";
import { CustomerReplyPage } from "./thread/CustomerReplyPage";
import { TurningCard } from "./TurningCard";
import { useOpenedThread } from "./useOpenedThread";
import { useSendMessage } from "./useSendMessage";
import { useThreads } from "./useThreads";

type Tab = "contact" | "replies";

/** The member writes to the customer service, and reads its replies. */
export function ContactCustomerService() {
  const { translations } = useTranslate();
  const back = useBackMember();
  const threads = useThreads();
  // `opened` alone draws the turning card; the reply page needs `detail` as well. `area` is the
  // view that holds tabs and content, and the overlays fill that same view.
  const { area, opened, isOpen, detail, fade, open, show, close, forget } =
    useOpenedThread();
  // With `forget` as its callback, a change of tab drops the opened thread at once, without the
  // closing turn that `close` starts from the back button.
  const [tab, setTab] = useTab(forget);
  const { isBusy, sendMessage } = useSendMessage();
  // The page is the reverse of `fade`: at 1 it can't be seen, at 0.25 its opacity is 0.75, and at
  // 0 it covers the card fully.
  const page = useAnimatedStyle(() => ({ opacity: 1 - fade.value }));

  return (
    <PageWithPlayer
      title={
        translations[
          detail
            ? "Member.Custom.CustomerServiceRes"
            : "Member.Custom.ContactCustomerService"
        ]
      }
      onBack={isOpen ? close : back}
    >
      <KeyBoardAvoidingWrapper style={styles.fill}>
        <View ref={area} collapsable={false} style={styles.fill}>
          <View role="tablist" style={styles.tabs}>
            <TabTitle
              text={translations["Member.Custom.Contact"]}
              isShown={tab === "contact"}
              onPress={() => setTab("contact")}
            />
            <TabTitle
              text={translations["Member.Custom.CustomerServiceRes"]}
              isShown={tab === "replies"}
              onPress={() => setTab("replies")}
            />
          </View>
          {tab === "contact" ? (
            <ContactForm
              sendMessage={sendMessage}
              onSent={() => {
                ticketsChanged();
                // Leaving the contact tab unmounts the form, so its subject, question and photos
                // are gone and the next message starts empty.
                setTab("replies");
              }}
            />
          ) : (
            <>
              <ReadFailed of={threads} themeColor={Colors.themeColor} />
              {threads.data?.length === 0 && <NothingHere />}
              {threads.data && threads.data.length > 0 && (
                <CustomerIssueList
                  issues={threads.data}
                  openedID={opened?.issue.id}
                  onOpen={(issue, card) => void open(issue, card)}
                />
              )}
            </>
          )}
          {opened && (
            <TurningCard
              issue={opened.issue}
              from={opened.card}
              to={opened.area}
              isClosing={opened.isClosing}
              onTurned={() => void show()}
              onClosed={forget}
            />
          )}
          {opened && detail && (
            <Animated.View style={[StyleSheet.absoluteFill, page]}>
              <CustomerReplyPage issue={opened.issue} detail={detail} />
            </Animated.View>
          )}
          {isBusy && <LoadingCircle />}
        </View>
      </KeyBoardAvoidingWrapper>
    </PageWithPlayer>
  );
}

/** The side menu opens either tab, also when the screen is open already. */
function useTab(onChange: () => void) {
  // Each opening of the page gives it a new `params` object, also when it is open already.
  const opening = useRoute().params as AreaRoutes["ContactCustomerService"];
  // `tabID` counts only for the first render. Later openings of the mounted screen move the tab
  // through `keyWord` in the effect below.
  const [tab, setTab] = useState<Tab>(opening?.tabID ? "replies" : "contact");

  const change = (next: Tab) => {
    // A press on the tab that is already shown must not call `onChange`, or it would drop the
    // thread that lies open there.
    if (next === tab) return;
    onChange();
    setTab(next);
  };
  // Runs after the first render and again for each new `params` object, so a second opening with
  // "6-02" shows the replies even if the member has gone back to the form since. `change` stays
  // out of the list because it is new in every render: with it, the effect would undo each press
  // on the other tab.
  useEffect(() => {
    if (opening?.keyWord === "6-01") change("contact");
    if (opening?.keyWord === "6-02") change("replies");
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [opening]);

  return [tab, change] as const;
}

type TitleProps = { text: string; isShown: boolean; onPress: () => void };

const TabTitle = ({ text, isShown, onPress }: TitleProps) => (
  <Press
    accessibilityRole="tab"
    aria-selected={isShown}
    style={[styles.tab, isShown && styles.shownTab]}
    onPress={onPress}
  >
    <Text numberOfLines={1} style={[styles.tabText, isShown && styles.shownText]}>
      {text}
    </Text>
  </Press>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  tabs: {
    flexDirection: "row",
    justifyContent: "center",
    gap: space.md,
    paddingTop: space.sm,
  },
  tab: {
    width: 120,
    minHeight: 44,
    alignItems: "center",
    justifyContent: "center",
    borderBottomWidth: 3,
    borderBottomColor: "#ff7f7f",
  },
  shownTab: { borderBottomColor: Colors.themeColor },
  tabText: { ...type.fs16B, color: constant.LAYER_THREE_GRAY },
  shownText: { color: constant.BLACK },
});
