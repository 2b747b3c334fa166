import { StyleSheet } from "react-native";
import { useAppDispatch, useAppSelector } from "@/kit/store";
import clock from "@/assets/screen/AudioPlayer/kiv_icon_clock.png";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useAlert } from "@/i18n/useAlert";
import { NeomorphImagePressButton } from "@/widgets/buttons/NeomorphImagePressButton";
import { selectKiv } from "../selectors";
import { actions as kiv } from "../state";

/** Switches the sleep timer. */
export function AudioCountDownButton() {
  const { translations } = useTranslate();
  const alert = useAlert();
  const dispatch = useAppDispatch();
  const { countDownEnd } = useAppSelector(selectKiv);
  const isOn = countDownEnd !== null;

  const press = () => {
    if (isOn) {
      alert({
        title: translations["Alert.Title.Warn"],
        content: translations["Audio.Player.CountdownCancel"],
        cancelPress: null,
        confirmPress: () => dispatch(kiv.setTimer()),
      });
      return;
    }
    dispatch(kiv.setTimer());
    alert({
      title: translations["Alert.Title.CountdownReminder"],
      content: translations["Audio.Player.CountdownReminder"],
    });
  };

  return (
    <NeomorphImagePressButton
      accessibilityLabel={translations["Audio.Player.Timer"]}
      imgSource={clock}
      inner={isOn}
      hitSlop={4}
      neomorphStyle={styles.button}
      onPress={press}
    />
  );
}

const styles = StyleSheet.create({
  button: {
    position: "absolute",
    top: 10,
    right: 20,
    width: 40,
    height: 40,
    borderRadius: 20,
  },
});
