import { useEffect, useState } from "react";
import type { ComponentType } from "react";
import { StyleSheet, View } from "react-native";
import { log } from "@/platform/log";
import { HeaderBack } from "@/widgets/headers/HeaderBack";
import { LoadingIndicator } from "@/widgets/loaders/LoadingIndicator";
import { LoadFailed } from "@/widgets/LoadFailed";
import { Colors, colors } from "@/widgets/theme";

type Screens = Record<string, ComponentType>;

const loads: (() => Promise<unknown>)[] = [];

/** Fetches the code of all screens, so that each opens at once. */
export const loadLaterScreens = () =>
  Promise.all(loads.map((load) => load())).catch((error) => log.warn("screens", error));

/** The screens of a feature by their names. Their code is no part of the start. */
function later<Known extends Screens>(fetchScreens: () => Promise<Known>) {
  let screens: Known | null = null;
  let loading: Promise<void> | null = null;

  function load(): Promise<void> {
    loading ??= fetchScreens().then(
      (found) => void (screens = found),
      (error) => {
        loading = null;
        throw error;
      },
    );
    return loading;
  }
  loads.push(load);

  return (name: keyof Known): ComponentType =>
    function LaterScreen() {
      const [state, setState] = useState<"loading" | "failed" | "ready">(
        screens ? "ready" : "loading",
      );

      useEffect(() => {
        if (state !== "loading") return;
        load().then(
          () => setState("ready"),
          () => setState("failed"),
        );
      }, [state]);

      const Screen: ComponentType | undefined = screens?.[name];
      if (Screen) return <Screen />;
      if (state !== "failed") return <LoadingIndicator />;
      return (
        <View style={styles.page}>
          <HeaderBack themeColor={colors.primary} />
          <LoadFailed onRetry={() => setState("loading")} />
        </View>
      );
    };
}

export const conversation = later(() => import("@/conversation/screens"));
export const exam = later(() => import("@/exam/screens"));
export const inbox = later(() => import("@/inbox/screens"));
export const kiv = later(() => import("@/kiv/screens"));
export const member = later(() => import("@/member/screens"));
export const mybooks = later(() => import("@/mybooks/screens"));
export const player = later(() => import("@/player/screens"));
export const word = later(() => import("@/word/screens"));

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
});
