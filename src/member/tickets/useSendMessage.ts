import { memberID } from "@/data/member";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useAlert } from "@/i18n/useAlert";
import { log } from "@/platform/log";
import type { Photo } from "@/platform/photos";
import { useSubmit } from "../form/useSubmit";
import { useTell } from "../form/useTell";
import { asyncAlert } from "./asyncAlert";
import { currentWriter, CustomerService } from "./CustomerService";
import type { Writer } from "./CustomerService";

type Message<Sent> = {
  /** All of them must hold something. */
  texts: string[];
  photos: Photo[];
  /** The thread that it goes on with; 0 begins one. */
  mainID: number;
  /** Sends the message with the photos' addresses. Null when the service doesn't take it. */
  post: (images: string[], writer: Writer) => Promise<Sent | null>;
  /** Runs once the member has read that it was sent. */
  onSent: (sent: Sent) => void;
};

type Fault = "FailSend" | "FailUpload";

export type SendMessage = ReturnType<typeof useSendMessage>["sendMessage"];

/** Sends one message at a time, its photos first. The member is told how it ends. */
export function useSendMessage() {
  const { translations } = useTranslate();
  const alert = useAlert();
  const { warn } = useTell();
  const { isBusy, submit } = useSubmit();

  const tellNotSent = (fault: Fault = "FailSend") =>
    alert({ title: translations[`Alert.ContentCustom.${fault}`], content: "" });

  async function sendAndTell<Sent>(message: Message<Sent>) {
    const UID = memberID();
    const { sent, fault } = await deliver(message);
    // By then another learner may use the phone.
    if (memberID() !== UID) return;
    if (!sent) return tellNotSent(fault);
    await asyncAlert(
      translations["Alert.ContentCustom.SucceedSend"],
      translations["Alert.ContentCustom.ReplyNow"],
      [{ text: translations["Alert.Title.Check2"] }],
    );
    message.onSent(sent);
  }

  function sendMessage<Sent>(message: Message<Sent>) {
    if (message.texts.includes("")) {
      return warn(translations["Alert.ContentCustom.NotEnter"]);
    }
    submit(() => sendAndTell(message));
  }

  return { isBusy, sendMessage, tellNotSent };
}

async function deliver<Sent>({
  photos,
  mainID,
  post,
}: Message<Sent>): Promise<{ sent?: Sent | null; fault?: Fault }> {
  try {
    const writer = currentWriter();
    if (photos.length === 0) return { sent: await post([], writer) };
    const files = photos.map(({ fileName, ...file }) => ({ ...file, name: fileName }));
    const upload = await CustomerService.UploadImage(writer.memberUID, mainID, files);
    if (upload.status !== 200 || !upload.results) return { fault: "FailUpload" };
    return { sent: await post(upload.results, writer) };
  } catch (error) {
    log.warn("message", error);
    return {};
  }
}
