import { useEffect } from "react";
import { Modal } from "react-native";
import { onBackPress } from "@/platform/backButton";
import { LoadingCircle } from "./LoadingCircle";

type Props = { isBusy: boolean };

/** Covers the whole screen while something runs that must not be disturbed. Going back does nothing. */
export function BusyScreen({ isBusy }: Props) {
  // This holds for every page, also for one that comes to the front meanwhile.
  useEffect(() => (isBusy ? onBackPress(() => true) : undefined), [isBusy]);

  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      visible={isBusy}
      onRequestClose={() => {}}
    >
      <LoadingCircle />
    </Modal>
  );
}
