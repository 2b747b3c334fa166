import { useState } from "react";
import { StyleSheet } from "react-native";
import { actions as player } from "@/kit/slices/player";
import { actions as user } from "@/kit/slices/user";
import { useAppDispatch } from "@/kit/store";
import { attempt } from "@/kit/failure";
import icon from "@/assets/screen/Member/all_icon_setting.png";
import { checkedCurrentItem } from "@/data/textTools";
import type { SystemConfig } from "@/data/systemConfig";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useAlert } from "@/i18n/useAlert";
import { deviceFacts } from "@/platform/device";
import { BusyScreen } from "@/widgets/loaders/BusyScreen";
import { Press } from "@/widgets/Press";
import { ReadFailed } from "@/widgets/ReadFailed";
import { Text } from "@/widgets/Text";
import { Colors, type } from "@/widgets/theme";
import { useLogout } from "../useLogout";
import { CollapsableHeader } from "./CollapsableHeader";
import { ConfigSelect2 } from "./ConfigSelect2";
import { ConfigSwitch } from "./ConfigSwitch";
import { Item } from "./Item";
import { useSystemConfig } from "./useSystemConfig";

const timerLengths = [
  "Member.SystemSetting.FiveMinutes",
  "Member.SystemSetting.FifteenMinutes",
  "Member.SystemSetting.ThirtyMinutes",
  "Member.SystemSetting.SixtyMinutes",
] as const;
const speeds = ["0.8", "1.0", "1.2"];

/** What is set for the whole app, and the way to end one's account. */
export function BasicSettings() {
  const { translations } = useTranslate();
  const { stored, config, change } = useSystemConfig();
  const isMissing = !stored.data && stored.status === "failed";

  return (
    <CollapsableHeader icon={icon} title={translations["Member.SystemSetting.Setting"]}>
      <Item title={translations["Member.SystemSetting.Version"]}>
        <Text style={styles.version}>{deviceFacts().appVersion}</Text>
      </Item>
      {isMissing ? (
        <ReadFailed of={stored} themeColor={Colors.themeColor} />
      ) : (
        <Choices config={config} change={change} />
      )}
      <AccountDeletion />
    </CollapsableHeader>
  );
}

type ChoicesProps = Pick<ReturnType<typeof useSystemConfig>, "config" | "change">;

function Choices({ config, change }: ChoicesProps) {
  const dispatch = useAppDispatch();
  const { translations } = useTranslate();
  const { audioPlayerTime, audioPlayerSpeed } = config;

  const lengths = checkedCurrentItem(
    timerLengths.map((key, index) => {
      const name = translations[key];
      return { id: index + 1, name, minutes: parseInt(name) };
    }),
    audioPlayerTime ?? "",
  );
  const rates = speeds.map((name, index) => ({
    id: index + 1,
    name,
    checked: parseFloat(name) === parseFloat(audioPlayerSpeed ?? ""),
  }));

  const selectLength = (length: (typeof lengths)[number] | undefined) => {
    if (!length) return;
    change({ audioPlayerTime: length.minutes });
    dispatch(player.updateState({ clockTime: length.minutes * 60_000 }));
  };

  const switchFor = (
    field: "audioPlayerChangePage" | "allowNotification" | "onlyAllowWifi",
    title: string,
  ) => {
    const isOn = config[field] ?? true;
    const toggle = () => {
      change({ [field]: !isOn } satisfies Partial<SystemConfig>);
      if (field === "audioPlayerChangePage") {
        dispatch(player.updateState({ isAutoSkipNext: !isOn }));
      }
    };
    return (
      <Item title={title}>
        <ConfigSwitch title={title} switchOn={isOn} onPress={toggle} />
      </Item>
    );
  };

  return (
    <>
      <Item title={translations["Member.SystemSetting.Timing"]}>
        <ConfigSelect2
          popupTitle={translations["Member.SystemSetting.Timing"]}
          title={String(audioPlayerTime ?? loading)}
          data={lengths}
          onSelect={(_ids, [length]) => selectLength(length)}
        />
      </Item>
      <Item title={translations["Member.SystemSetting.SpeakingRate"]}>
        <ConfigSelect2
          popupTitle={translations["Member.SystemSetting.SpeakingRate"]}
          title={audioPlayerSpeed ?? loading}
          data={rates}
          onSelect={(_ids, [rate]) => rate && change({ audioPlayerSpeed: rate.name })}
        />
      </Item>
      {switchFor("audioPlayerChangePage", translations["Member.SystemSetting.AutoPlay"])}
      {switchFor("allowNotification", translations["Member.SystemSetting.Allow"])}
      {switchFor("onlyAllowWifi", translations["Member.SystemSetting.WiFi"])}
    </>
  );
}

const loading = "loading...";

function AccountDeletion() {
  const dispatch = useAppDispatch();
  const { translations } = useTranslate();
  const alert = useAlert();
  const { logout } = useLogout();
  const [isDeleting, setIsDeleting] = useState(false);
  const title = translations["Member.SystemSetting.Deletion"];

  const deleteAccount = () => {
    const stopWaiting = () => setIsDeleting(false);
    setIsDeleting(true);
    dispatch(user.deleteUser(() => attempt(logout().finally(stopWaiting)), stopWaiting));
  };
  const ask = () =>
    alert({
      title,
      content: translations["Member.SystemSetting.Deleation.Content"],
      positiveButtonText: translations["Search.Records.Delete"],
      cancelPress: null,
      confirmPress: deleteAccount,
    });

  return (
    <>
      <Press accessibilityLabel={title} style={styles.deletion} onPress={ask}>
        <Text style={styles.deletionText}>{title}</Text>
        <Text style={styles.deletionText}>{">"}</Text>
      </Press>
      <BusyScreen isBusy={isDeleting} />
    </>
  );
}

const styles = StyleSheet.create({
  version: { fontSize: 15, color: "#898989" },
  deletion: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    minHeight: 48,
  },
  deletionText: { ...type.fs16, color: Colors.themeColor },
});
