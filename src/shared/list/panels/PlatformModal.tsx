import { Modal } from "react-native";
import type { ModalProps } from "react-native";
import { SheetCover } from "@/platform/cover";
import { useBackWhile } from "@/widgets/hooks/useBackWhile";

type Props = Omit<ModalProps, "onRequestClose"> & {
  /** Off while it still leaves the screen. */
  isOpen: boolean;
  onRequestClose: () => void;
};

/** An overlay that brings its own look and motion. Going back asks it to close. */
export function PlatformModal({ isOpen, children, ...modal }: Props) {
  useBackWhile(isOpen, modal.onRequestClose);
  return (
    <Modal statusBarTranslucent navigationBarTranslucent transparent {...modal}>
      {children}
      <SheetCover isOpen={isOpen} />
    </Modal>
  );
}
