import { showAlert } from "@/platform/alert";
import type { AlertButton } from "@/platform/alert/types";

type Button<ID> = Omit<AlertButton, "onPress"> & { pressID?: ID };

/** An alert that only its buttons close. Answers the `pressID` of the pressed one. */
export const asyncAlert = <ID>(title: string, message: string, buttons: Button<ID>[]) =>
  new Promise<ID | undefined>((answer) => {
    showAlert({
      title,
      message,
      buttons: buttons.map(({ pressID, ...button }) => ({
        ...button,
        onPress: () => answer(pressID),
      })),
      cancelable: false,
    });
  });
