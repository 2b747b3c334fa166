export type AlertButton = {
  text: string;
  style?: "cancel" | "default" | "destructive";
  /** Runs after the alert has closed. */
  onPress?: () => void;
};

export type AlertRequest = {
  title: string;
  message: string;
  buttons: AlertButton[];
  /** Whether the learner may leave it without pressing a button; that calls nothing. */
  cancelable: boolean;
};
