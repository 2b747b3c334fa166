import { useRef, useState } from "react";
import type { View } from "react-native";
import { Easing, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { attempt, tellFailure } from "@/kit/failure";
import { ticketsChanged } from "@/data/supportTickets";
import { log } from "@/platform/log";
import { useBackOverPage } from "@/widgets/hooks/useBackOverPage";
import { CustomerService } from "./CustomerService";
import type { Issue, IssueDetail } from "./CustomerService";
import { growTime } from "./TurningCard";
import type { Rect } from "./TurningCard";

type Opened = {
  issue: Issue;
  detail: Promise<IssueDetail | null>;
  card: Rect;
  area: Rect;
  isClosing: boolean;
};

/** The thread that is open over the list: from the press on its card until the card is back there. */
export function useOpenedThread() {
  const area = useRef<View>(null);
  const [opened, setOpened] = useState<Opened | null>(null);
  const [detail, setDetail] = useState<IssueDetail | null>(null);
  const isTaken = useRef(false);
  /** How far the thread's page has faded: 1 once it is gone. */
  const fade = useSharedValue(0);

  const open = async (issue: Issue, pressed: View | null) => {
    if (isTaken.current) return;
    isTaken.current = true;
    attempt(CustomerService.IssueRead(issue.id).then(ticketsChanged));
    const reading = CustomerService.GetIssueDetail(issue.id).catch((error) => {
      log.error("GetIssueDetail", error);
      return null;
    });
    const [card, around] = await Promise.all([placeOf(pressed), placeOf(area.current)]);
    const place = { ...card, x: card.x - around.x, y: card.y - around.y };
    // Drops the thread of a card that had gone back before it was read.
    setDetail(null);
    setOpened({ issue, detail: reading, card: place, area: around, isClosing: false });
  };

  const fold = () => {
    setDetail(null);
    setOpened((thread) => thread && { ...thread, isClosing: true });
  };

  /** Shows the thread while its card grows. When it can't be read, the card goes back. */
  const show = async () => {
    const found = await opened?.detail;
    if (!found) {
      tellFailure();
      return fold();
    }
    fade.value = 1;
    fade.value = withTiming(0, { duration: growTime });
    setDetail(found);
  };

  /** A card that still turns goes straight back. */
  const close = () => {
    if (!detail) return fold();
    fade.value = withTiming(
      1,
      { duration: 250, easing: Easing.bezier(0.11, 0, 0.5, 0) },
      (isDone) => {
        if (isDone) scheduleOnRN(fold);
      },
    );
  };

  /** No card is away from the list any more. */
  const forget = () => {
    isTaken.current = false;
    setDetail(null);
    setOpened(null);
  };

  const isOpen = opened !== null && !opened.isClosing;
  useBackOverPage(opened !== null, () => {
    if (isOpen) close();
  });

  const shown = isOpen ? detail : null;
  return { area, opened, isOpen, detail: shown, fade, open, show, close, forget };
}

const placeOf = (view: View | null) =>
  new Promise<Rect>((answer) => {
    if (!view) return answer({ x: 0, y: 0, width: 0, height: 0 });
    view.measureInWindow((x, y, width, height) => answer({ x, y, width, height }));
  });
