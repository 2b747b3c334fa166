import { memberID } from "@/data/member";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useAlert } from "@/i18n/useAlert";
import { log } from "@/platform/log";
import type { Photo } from "@/platform/photos";
import { useSubmit } from "../form/useSubmit";
import { useTell } from "../form/useTell";
import { asyncAlert } from "./asyncAlert";
import { CustomerService } from "./CustomerService";

type Message<Sent> = {
  /** All of them must hold something. */
  texts: string[];
  photos: Photo[];
  /** The thread that it goes on with; 0 begins one. */
  mainID: number;
  /** Sends the message with the photos' addresses. Null when the service doesn't take it. */
  post: (images: string[]) => Promise<Sent | null>;
  /** Runs once the member has read that it was sent. */
  onSent: (sent: Sent) => void;
};

export type SendMessage = ReturnType<typeof useSendMessage>["sendMessage"];

/** Sends one message at a time, its photos first. The member is told how it ends. */
export function useSendMessage() {
  const { translations } = useTranslate();
  const alert = useAlert();
  const { warn } = useTell();
  const { isBusy, submit } = useSubmit();

  const tellNotSent = (title = translations["Alert.ContentCustom.FailSend"]) =>
    alert({ title, content: "" });

  async function deliver<Sent>({ photos, mainID, post, onSent }: Message<Sent>) {
    const files = photos.map(({ fileName, ...file }) => ({ ...file, name: fileName }));
    let images: string[] = [];
    if (files.length > 0) {
      const uid = memberID() ?? "";
      const { status, results } = await CustomerService.UploadImage(uid, mainID, files);
      if (status !== 200 || !results) {
        return tellNotSent(translations["Alert.ContentCustom.FailUpload"]);
      }
      images = results;
    }
    const sent = await post(images);
    if (!sent) return tellNotSent();
    await asyncAlert(
      translations["Alert.ContentCustom.SucceedSend"],
      translations["Alert.ContentCustom.ReplyNow"],
      [{ text: translations["Alert.Title.Check2"] }],
    );
    onSent(sent);
  }

  function sendMessage<Sent>(message: Message<Sent>) {
    if (message.texts.includes("")) {
      return warn(translations["Alert.ContentCustom.NotEnter"]);
    }
    submit(() =>
      deliver(message).catch((error) => {
        log.warn("message", error);
        tellNotSent();
      }),
    );
  }

  return { isBusy, sendMessage, tellNotSent };
}
