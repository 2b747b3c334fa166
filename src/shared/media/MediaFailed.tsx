import { useAppDispatch } from "@/kit/store";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { LoadFailed } from "@/widgets/LoadFailed";
import { actions as kivCloud } from "./state";

/** Stands in the place of what is on the phone while that can't be read. */
export function MediaFailed({ themeColor }: { themeColor: string }) {
  const dispatch = useAppDispatch();
  const { translations } = useTranslate();

  return (
    <LoadFailed
      text={translations["Alert.Content.CannotConnectDatabase"]}
      themeColor={themeColor}
      onRetry={() => dispatch(kivCloud.fetchMedia())}
    />
  );
}
