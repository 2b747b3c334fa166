export type HtmlViewProps = {
  /** From books and messages: whatever it holds, none of its scripts run. */
  html: string;
  /** Rules on top of the common ones. */
  css?: string;
  /** The text's language, if not the app's. It decides how letters look and where lines end. */
  lang?: string;
  /** Is called for a press on a link. Without this, the link opens outside the app. */
  onLinkPress?: (address: string) => void;
  /** Runs once the text has its height. */
  onReady?: () => void;
  /** What a screen reader says for a picture that can be pressed. */
  pictureLabel?: string;
  /** Is called for a press on a picture. */
  onPicturePress?: (address: string) => void;
};
