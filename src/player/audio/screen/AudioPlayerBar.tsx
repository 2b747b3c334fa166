import { StyleSheet, View } from "react-native";
import { useAppDispatch, useAppSelector } from "@/kit/store";
import repeatTrack from "@/assets/screen/AudioPlayer/kiv_icon_mode1.png";
import repeatPage from "@/assets/screen/AudioPlayer/kiv_icon_mode2.png";
import inOrder from "@/assets/screen/AudioPlayer/kiv_icon_mode3.png";
import next from "@/assets/screen/AudioPlayer/kiv_icon_next.png";
import pause from "@/assets/screen/AudioPlayer/kiv_icon_pause_l.png";
import play from "@/assets/screen/AudioPlayer/kiv_icon_play_l.png";
import previous from "@/assets/screen/AudioPlayer/kiv_icon_previous.png";
import rate07 from "@/assets/screen/AudioPlayer/kiv_icon_speed_0.7.png";
import rate08 from "@/assets/screen/AudioPlayer/kiv_icon_speed_0.8.png";
import rate10 from "@/assets/screen/AudioPlayer/kiv_icon_speed_1.0.png";
import rate12 from "@/assets/screen/AudioPlayer/kiv_icon_speed_1.2.png";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { controlLabels } from "@/shared/voice/controlLabels";
import { NeumorphismImageButton } from "@/widgets/buttons/NeumorphismImageButton";
import { selectKiv } from "../selectors";
import { actions as kiv, playModes } from "../state";
import type { PlayMode } from "../state";
import { rateAfter } from "./rates";

const modePictures: Record<PlayMode, number> = {
  "Audio.Player.NoCycle": inOrder,
  "Audio.Player.onePageCycle": repeatPage,
  "Audio.Player.OneAudioCycle": repeatTrack,
};
const ratePictures: { [rate: number]: number } = {
  0.7: rate07,
  0.8: rate08,
  1.2: rate12,
};

/** The buttons below the disc. */
export function AudioPlayerBar() {
  const { translations, langKey } = useTranslate();
  const labels = controlLabels[langKey];
  const dispatch = useAppDispatch();
  const { playing, playMode, playRate } = useAppSelector(selectKiv);

  const togglePlayMode = () => {
    const place = playModes.indexOf(playMode) + 1;
    dispatch(kiv.updateState({ playMode: playModes[place % playModes.length] }));
  };

  return (
    <View style={styles.bar}>
      <NeumorphismImageButton
        accessibilityLabel={translations[playMode]}
        imgSource={modePictures[playMode]}
        {...small}
        onPress={togglePlayMode}
      />
      <NeumorphismImageButton
        accessibilityLabel={labels.previous}
        imgSource={previous}
        {...large}
        onPress={() => dispatch(kiv.previousAudio())}
      />
      <NeumorphismImageButton
        accessibilityLabel={playing ? labels.pause : labels.play}
        imgSource={playing ? pause : play}
        {...large}
        onPress={() => dispatch(playing ? kiv.stopAudioPlay() : kiv.startAudioPlay())}
      />
      <NeumorphismImageButton
        accessibilityLabel={labels.next}
        imgSource={next}
        {...large}
        onPress={() => dispatch(kiv.nextAudio())}
      />
      <NeumorphismImageButton
        accessibilityLabel={`${translations["Member.SystemSetting.SpeakingRate"]} ${playRate}`}
        imgSource={ratePictures[playRate] ?? rate10}
        {...small}
        onPress={() => dispatch(kiv.updateState({ playRate: rateAfter(playRate) }))}
      />
    </View>
  );
}

const round = (size: number) => ({
  width: size,
  height: size,
  neomorphStyle: { borderRadius: size / 2 },
});
const small = { ...round(36), hitSlop: 4 };
const large = round(50);

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 18,
    marginTop: 8,
    marginBottom: 15,
  },
});
