export type HtmlViewProps = {
  /** From books and messages: whatever it holds, none of its scripts run. */
  html: string;
  /** Rules on top of the common ones. */
  css?: string;
  /** Of the text, where that isn't the app's. Letters and line ends are those of the language. */
  lang?: string;
  /** Hands out a press on a link; otherwise it opens outside the app. */
  onLinkPress?: (address: string) => void;
  /** Runs once the text has its height. */
  onReady?: () => void;
  /** What a screen reader says for a picture that can be pressed. */
  pictureLabel?: string;
  /** Hands out a press on a picture. */
  onPicturePress?: (address: string) => void;
};
