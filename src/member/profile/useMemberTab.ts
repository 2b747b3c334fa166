import { useIsFocused, useRoute } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { useTranslate } from "@/i18n/LocalizationProvider";

/** The side menu's word for the settings. */
const settingsKeyWord = "3-02";

/** The open tab of the member page: the first, until the learner or the side menu chooses another. */
export function useMemberTab() {
  // Each opening of the page gives it a new `params` object, also when it is open already.
  const opening = useRoute().params as { keyWord?: string } | undefined;
  const { appLanguage } = useTranslate();
  const isFocused = useIsFocused();
  const [focusTabID, setFocusTabID] = useState(0);

  useEffect(() => {
    if (!isFocused) setFocusTabID(0);
  }, [isFocused]);
  useEffect(() => setFocusTabID(0), [appLanguage]);
  useEffect(() => {
    if (opening?.keyWord === settingsKeyWord) setFocusTabID(1);
  }, [opening]);

  return { focusTabID, setFocusTabID };
}
