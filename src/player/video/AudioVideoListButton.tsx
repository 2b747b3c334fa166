import { StyleSheet } from "react-native";
import { goTo } from "@/kit/navigation";
import { useAppDispatch } from "@/kit/store";
import { useLoaded } from "@/kit/useLoaded";
import picture from "@/assets/screen/AudioPlayer/kiv_small_play_button.png";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useAlert } from "@/i18n/useAlert";
import { currentNetwork } from "@/platform/network";
import { NeomorphImagePressButton } from "@/widgets/buttons/NeomorphImagePressButton";
import { actions as kiv } from "../audio/state";
import * as kivVideo from "./state";

/** Leads from a book's sound to its videos, if it has any. */
export function AudioVideoListButton({ serialNumber }: { serialNumber: string }) {
  const { translations } = useTranslate();
  const alert = useAlert();
  const dispatch = useAppDispatch();
  const opened = { serialNumber, name: "" };
  const { data } = useLoaded(kivVideo.source, opened);

  const press = async () => {
    dispatch(kiv.stopAudioPlay());
    if ((await currentNetwork()).isReachable) return goTo("VideoScreen", opened);
    alert({
      title: translations["Alert.Title.Error"],
      content: translations["Alert.Content.LoginContent2"],
    });
  };

  return data ? (
    <NeomorphImagePressButton
      accessibilityLabel={translations["Homepage.MyCloudScreen.MyVideo"]}
      imgSource={picture}
      hitSlop={4}
      neomorphStyle={styles.button}
      onPress={() => void press()}
    />
  ) : null;
}

const styles = StyleSheet.create({
  button: {
    position: "absolute",
    top: 62,
    right: 20,
    width: 40,
    height: 40,
    borderRadius: 20,
  },
});
