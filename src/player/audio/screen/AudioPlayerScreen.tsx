import { useEffect, useEffectEvent } from "react";
import { StyleSheet, View } from "react-native";
import { goTo } from "@/kit/navigation";
import { usePage } from "@/kit/page";
import { useAppDispatch, useAppSelector } from "@/kit/store";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useAlert } from "@/i18n/useAlert";
import { Header } from "@/widgets/headers/Header";
import { useBackHandler } from "@/widgets/hooks/useBackHandler";
import { ScrollView } from "@/widgets/scrolling";
import { showToast } from "@/widgets/Toast";
import { Colors, space } from "@/widgets/theme";
import { FloatAd, floats } from "../../floatAd/FloatAd";
import { selectKiv } from "../selectors";
import { actions as kiv } from "../state";
import { AudioCD } from "./AudioCD";
import { AudioPager } from "./AudioPager";
import { AudioPlayerBar } from "./AudioPlayerBar";
import { AudioSlider } from "./AudioSlider";
import { AudioTrackPicker } from "./AudioTrackPicker";
import { useSetBack } from "./useSetBack";

/** The player of a printed book's audio. */
export function AudioPlayerScreen() {
  const { replaceWith } = usePage();
  const { translations } = useTranslate();
  const dispatch = useAppDispatch();
  const { book, playMode } = useAppSelector(selectKiv);
  const setGoBack = useSetBack();
  const askBefore = useExitAlert();

  useBackHandler(() => {
    setGoBack();
    return true;
  });
  const tellMode = useEffectEvent(() => showToast(translations[playMode], "bottom"));
  useEffect(() => tellMode(), [playMode]);

  return (
    <View style={styles.page}>
      <Header
        themeColor={Colors.kivTheme}
        title={book?.slogan ?? ""}
        goBack={() => askBefore(setGoBack)}
        onSearch={() =>
          askBefore(
            () => goTo("Search"),
            () => replaceWith("Search"),
          )
        }
        beforeScan={() => dispatch(kiv.stopAudioPlay())}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <AudioCD />
        <AudioSlider />
        <AudioPlayerBar />
        <AudioPager />
        <AudioTrackPicker />
        {!floats && <FloatAd onLeave={askBefore} />}
      </ScrollView>
      {floats && <FloatAd onLeave={askBefore} />}
    </View>
  );
}

/** Asks whether the sound goes on, then runs the action. */
function useExitAlert() {
  const { translations } = useTranslate();
  const dispatch = useAppDispatch();
  const alert = useAlert();

  return (action: () => void, afterClosing = action) =>
    alert({
      title: translations["Alert.Title.Warn"],
      content: translations["Alert.Content.Audio.ExitPage"],
      negativeButtonText: translations["Alert.Content.Audio.ExitAndResetAudioPlayer"],
      positiveButtonText: translations["Alert.Content.Audio.ExitAndContinuePlayAudio"],
      confirmPress: action,
      cancelPress: () => {
        dispatch(kiv.closePlayer());
        afterClosing();
      },
    });
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  // The last tracks can be scrolled clear of what floats over them.
  content: { flexGrow: 1, paddingBottom: floats ? 190 : space.lg },
});
