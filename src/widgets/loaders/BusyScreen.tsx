import { Modal } from "react-native";
import { useBackWhile } from "../hooks/useBackWhile";
import { LoadingCircle } from "./LoadingCircle";

type Props = { isBusy: boolean };

/** Something runs that nothing else may disturb: the whole screen waits for it, and so does Back. */
export function BusyScreen({ isBusy }: Props) {
  useBackWhile(isBusy);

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
