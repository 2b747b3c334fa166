import type { Answer } from "@/kit/useLoaded";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { LoadFailed } from "./LoadFailed";

type Props = { of: Answer<unknown>; themeColor?: string };

/** Stands in the place of what the phone holds itself, when that can't be read. */
export function ReadFailed({ of: { data, status, load }, themeColor }: Props) {
  const { translations } = useTranslate();

  if (data !== null || status !== "failed") return null;
  return (
    <LoadFailed
      text={translations["Alert.Content.CannotConnectDatabase"]}
      themeColor={themeColor}
      onRetry={load}
    />
  );
}
