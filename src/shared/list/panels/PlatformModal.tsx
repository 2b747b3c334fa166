import { Modal } from "react-native";
import type { ModalProps } from "react-native";
import { useBackWhile } from "@/widgets/hooks/useBackWhile";

type Props = Omit<ModalProps, "onRequestClose"> & { onRequestClose: () => void };

/** An overlay that brings its own look and motion. Going back asks it to close. */
export function PlatformModal(props: Props) {
  useBackWhile(props.visible ?? true, props.onRequestClose);
  return <Modal statusBarTranslucent navigationBarTranslucent transparent {...props} />;
}
