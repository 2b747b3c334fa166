import { useEffect, useState } from "react";
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { claimDatabases } from "@/platform/database";
import { preferredLanguage } from "@/platform/locale";
import { log } from "@/platform/log";
import { Text } from "@/widgets/Text";
import { constant, type } from "@/widgets/theme";
import { StartPage } from "./start/StartPage";

/** Shown before the learner's own language can be read. */
const openElsewhere: Record<string, string> = {
  zh: "言波已在另一個分頁中開啟。關閉該分頁後，這裡就會繼續。",
  en: "Kotonami is open in another tab. Close that one to go on here.",
  ja: "言波は別のタブで開いています。そちらを閉じると、ここで続けられます。",
  ko: "다른 탭에서 Kotonami가 열려 있습니다. 그 탭을 닫으면 여기서 계속됩니다.",
  vi: "Kotonami đang mở ở một thẻ khác. Hãy đóng thẻ đó để tiếp tục tại đây.",
};

/** The databases serve one page at a time: a second one waits here for the first to close. */
export function DatabaseGate({ children }: { children: ReactNode }) {
  const [state, setState] = useState<"asking" | "waiting" | "open">("asking");

  useEffect(() => {
    claimDatabases(() => setState("waiting"))
      // A browser that keeps nothing: the start tells the learner.
      .catch((error) => log.error("databases", error))
      .finally(() => setState("open"));
  }, []);

  if (state === "open") return children;
  return (
    <StartPage>
      {state === "waiting" && (
        <Text accessibilityRole="alert" style={styles.text}>
          {openElsewhere[preferredLanguage() ?? "zh"] ?? openElsewhere.zh}
        </Text>
      )}
    </StartPage>
  );
}

const styles = StyleSheet.create({
  text: { ...type.fs16, lineHeight: 26, textAlign: "center", color: constant.WHITE },
});
