import { useEffect, useRef, useSyncExternalStore } from "react";
import { onBackPress } from "../backButton";
import { SheetCover } from "../cover";
import { keepInside } from "../modalFocus/keepInside";
import { look } from "./look";
import type { AlertButton } from "./types";
import {
  addWaiting,
  firstWaiting,
  onWaitingChange,
  removeWaiting,
  type WaitingAlert,
} from "./waiting";

export const showAlert = addWaiting;

export function AlertHost() {
  const alert = useSyncExternalStore(onWaitingChange, firstWaiting);
  return (
    <>
      <style>{look}</style>
      {alert && (
        <SheetCover key={alert.id} isOpen>
          <AlertDialog alert={alert} />
        </SheetCover>
      )}
    </>
  );
}

function AlertDialog({ alert }: { alert: WaitingAlert }) {
  const { id, title, message, buttons, cancelable } = alert;
  const dialog = useRef<HTMLDialogElement>(null);

  // The browser's own modal dialog lies above everything, and nothing behind it can be used.
  useEffect(() => dialog.current?.showModal(), []);

  useEffect(
    () =>
      onBackPress(() => {
        if (cancelable) removeWaiting(id);
        return true;
      }),
    [id, cancelable],
  );

  const press = ({ onPress }: AlertButton) => {
    dialog.current?.close();
    removeWaiting(id);
    onPress?.();
  };

  return (
    <dialog
      ref={dialog}
      className="alert"
      role="alertdialog"
      aria-labelledby={`alert-title-${id}`}
      aria-describedby={`alert-message-${id}`}
      {...{ closedby: cancelable ? "closerequest" : "none" }}
      onClick={({ target, currentTarget }) => {
        if (cancelable && target === currentTarget) currentTarget.close();
      }}
      onClose={() => removeWaiting(id)}
      onKeyDown={(event) => keepInside(event.currentTarget, event)}
    >
      <div className="alert-content">
        <h2 id={`alert-title-${id}`}>{title}</h2>
        <p id={`alert-message-${id}`}>
          {message.split("\n").map((line, index) => (
            <span key={index}>{line}</span>
          ))}
        </p>
        <div className="alert-buttons">
          {buttons.map((button, index) => (
            <button key={index} className={button.style} onClick={() => press(button)}>
              {button.text}
            </button>
          ))}
        </div>
      </div>
    </dialog>
  );
}
