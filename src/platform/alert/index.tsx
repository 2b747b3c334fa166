import { Alert } from "react-native";
import type { AlertRequest } from "./types";

export function showAlert({ title, message, buttons, cancelable }: AlertRequest) {
  Alert.alert(title, message, buttons, { cancelable });
}

/** Stands once at the root. The phone draws its own alerts. */
export const AlertHost = () => null;
