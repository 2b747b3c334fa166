import { Modal } from "react-native";
import type { WholeWindowProps } from "./types";

/** Lays a piece of a page over the whole window. */
export const WholeWindow = ({ isOn, onClose, children }: WholeWindowProps) =>
  isOn ? (
    <Modal
      visible
      statusBarTranslucent
      navigationBarTranslucent
      supportedOrientations={["landscape", "portrait"]}
      onRequestClose={onClose}
    >
      {children}
    </Modal>
  ) : (
    children
  );

/** Lays a screen over the whole window. On phones it fills that already. */
export const WholeWindowScreen = ({ children }: WholeWindowProps) => children;
