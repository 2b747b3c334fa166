import { createContext, use } from "react";
import type { TextProps } from "react-native";
import { Text } from "@/widgets/Text";

/** The tag of the language that is studied inside. */
export const StudyLanguage = createContext<string | undefined>(undefined);

/** A text in the language that is studied: its letters are drawn and read out as that one's. */
export const StudyText = (props: TextProps) => (
  <Text lang={use(StudyLanguage)} {...props} />
);
