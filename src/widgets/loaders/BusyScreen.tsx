import { useEffect } from "react";
import { Modal } from "react-native";
import { onBackPress } from "@/platform/backButton";
import { LoadingCircle } from "./LoadingCircle";

type Props = { isBusy: boolean };

/** Something runs that nothing else may disturb: the whole screen waits for it, and so does Back. */
export function BusyScreen({ isBusy }: Props) {
  // A page that comes to the front meanwhile is covered, too.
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
