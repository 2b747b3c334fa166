import { Modal } from "react-native";
import type { ModalProps } from "react-native";
import { useIsInFront } from "@/kit/useIsInFront";
import { SheetCover } from "@/platform/cover";
import { useBackWhile } from "../hooks/useBackWhile";

type Props = Omit<ModalProps, "onRequestClose"> & {
  /** Off while it still leaves the screen. */
  isOpen: boolean;
  onRequestClose?: () => void;
};

/**
 * An overlay that brings its own look and motion. Going back asks it to close. While another page is
 * in front it is away, and it comes back with its own.
 */
export function PlatformModal({ isOpen, visible, children, ...modal }: Props) {
  const isInFront = useIsInFront();
  useBackWhile(isOpen, modal.onRequestClose);

  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      visible={visible && isInFront}
      {...modal}
    >
      <SheetCover isOpen={isOpen && isInFront}>{children}</SheetCover>
    </Modal>
  );
}
