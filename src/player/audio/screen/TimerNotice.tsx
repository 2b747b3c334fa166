import { useAppDispatch, useAppSelector } from "@/kit/store";
import clock from "@/assets/figure/popup_photo_clock.png";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { AlertModal } from "@/widgets/modals/AlertModal";
import { selectKiv } from "../selectors";
import { actions as kiv } from "../state";

/** Says that the sleep timer has ended the sound. */
export function TimerNotice() {
  const { translations } = useTranslate();
  const dispatch = useAppDispatch();
  const { timerAlertModal } = useAppSelector(selectKiv);
  const close = () => dispatch(kiv.updateState({ timerAlertModal: false }));

  return (
    <AlertModal
      isNotice
      isAlertModal={timerAlertModal}
      setIsAlertModal={close}
      imgUrl={clock}
      textContent={translations["Alert.Content.ClockTimeFinish"]}
      checkClick={close}
    />
  );
}
