import { createContext, useContext, useMemo, useState } from "react";
import type { ReactNode } from "react";
import { readValue, writeValue } from "@/platform/keyValue";
import { preferredLanguage } from "@/platform/locale";
import { log } from "@/platform/log";
import { setPageLanguage } from "@/platform/pageLanguage";
import {
  interfaceTags,
  isLanguageName,
  langKeyOf,
  langTypes,
  languageForDevice,
} from "./languages";
import type { LangKey, LanguageName } from "./languages";
import { activateLanguage, translations } from "./translations";

const storageKey = "AppLanguage";

type Localization = {
  translations: typeof translations;
  /** Goes with requests for content, as `lang`. */
  langKey: LangKey;
  appLanguage: LanguageName;
  changeLanguage: (name: LanguageName) => Promise<void>;
  /** Applies the stored language, on the first start that of the device. */
  initializeAppLanguage: () => Promise<void>;
};

const LocalizationContext = createContext<Localization>({
  translations,
  langKey: "zh_tw",
  appLanguage: langTypes.ZH_TW,
  changeLanguage: async () => {},
  initializeAppLanguage: async () => {},
});

export const useTranslate = () => useContext(LocalizationContext);

export function LocalizationProvider({ children }: { children: ReactNode }) {
  const [appLanguage, setAppLanguage] = useState<LanguageName>(langTypes.ZH_TW);

  const value = useMemo(() => {
    const changeLanguage = async (name: LanguageName) => {
      if (!(await activateLanguage(name))) return;
      setPageLanguage(interfaceTags[name]);
      setAppLanguage(name);
      writeValue(storageKey, name).catch((error) => log.warn("AppLanguage", error));
    };
    const initializeAppLanguage = async () => {
      try {
        const stored = await readValue(storageKey);
        await changeLanguage(
          isLanguageName(stored) ? stored : languageForDevice(preferredLanguage()),
        );
      } catch (error) {
        log.warn("AppLanguage", error);
      }
    };
    return {
      translations,
      langKey: langKeyOf(appLanguage),
      appLanguage,
      changeLanguage,
      initializeAppLanguage,
    };
  }, [appLanguage]);

  return <LocalizationContext value={value}>{children}</LocalizationContext>;
}
