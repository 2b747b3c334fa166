import { useLayoutEffect, useRef } from "react";
import type { CSSProperties } from "react";
import type { WholeWindowProps } from "./types";

/**
 * A dialog of the browser reaches beyond the app's column. The content stays where it is in the
 * document: a video that is moved there begins anew.
 */
export function WholeWindow({ isOn, onClose, children }: WholeWindowProps) {
  const dialog = useRef<HTMLDialogElement>(null);

  useLayoutEffect(() => {
    const opened = dialog.current;
    if (!isOn || !opened) return;
    opened.showModal();
    return () => opened.close();
  }, [isOn]);

  return (
    <dialog
      ref={dialog}
      role={isOn ? undefined : "none"}
      style={{ ...style, position: isOn ? "fixed" : "relative" }}
      // This event also comes when the effect above has closed the dialog.
      onClose={() => isOn && onClose()}
    >
      {children}
    </dialog>
  );
}

export const WholeWindowScreen = WholeWindow;

const style: CSSProperties = {
  inset: 0,
  boxSizing: "border-box",
  display: "flex",
  flexDirection: "column",
  width: "100%",
  maxWidth: "none",
  height: "100%",
  maxHeight: "none",
  margin: 0,
  padding: 0,
  border: 0,
  outline: 0,
  overflow: "hidden",
  background: "none",
};
