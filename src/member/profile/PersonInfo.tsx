import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { attempt } from "@/kit/failure";
import { goTo } from "@/kit/navigation";
import signOut from "@/assets/figure/popup_photo_signout.png";
import account from "@/assets/screen/Member/all_icon_account.png";
import help from "@/assets/screen/Member/all_icon_help.png";
import leave from "@/assets/screen/Member/all_icon_logout.png";
import recording from "@/assets/screen/Member/all_icon_recording.png";
import service from "@/assets/screen/Member/all_icon_service.png";
import storage from "@/assets/screen/Member/all_icon_storage.png";
import type { MemberProfileRow } from "@/data/memberProfile";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { externalFolder } from "@/platform/files";
import { log } from "@/platform/log";
import { AlertModal } from "@/widgets/modals/AlertModal";
import { Colors } from "@/widgets/theme";
import { ItemTitle } from "../ItemTitle";
import { useLogout } from "../useLogout";
import { InfoDetails } from "./InfoDetails";
import { InfoLine } from "./InfoLine";
import { callFiles, sizeText } from "./storageSize";

type Props = { person: MemberProfileRow | null };

/** The first tab of the member page. */
export function PersonInfo({ person }: Props) {
  const { translations } = useTranslate();
  const { logout } = useLogout();
  const [isAccountOpen, setIsAccountOpen] = useState(false);
  const [isLeaving, setIsLeaving] = useState(false);
  const { isStorageOpen, used, toggleStorage } = useStorageSize();

  return (
    <View>
      <Entry>
        <ItemTitle
          imgUrl={account}
          itemTitle={translations["Member.PersonInfo.MyAccount"]}
          isOpen={isAccountOpen}
          handlePress={() => setIsAccountOpen(!isAccountOpen)}
        />
        {isAccountOpen && <InfoDetails person={person} />}
      </Entry>
      <Entry>
        <ItemTitle
          imgUrl={recording}
          itemTitle={translations["Member.PersonInfo.Learn"]}
          handlePress={() => goTo("LearnRecord")}
        />
      </Entry>
      <Entry>
        <ItemTitle
          imgUrl={storage}
          itemTitle={translations["Member.PersonInfo.Capacity"]}
          isOpen={isStorageOpen}
          handlePress={toggleStorage}
        />
        {isStorageOpen && (
          <InfoLine label={translations["Member.PersonInfo.Storage"]} value={used} />
        )}
      </Entry>
      <Entry>
        <ItemTitle
          imgUrl={help}
          itemTitle={translations["Member.PersonInfo.Help"]}
          handlePress={() => goTo("Doubts")}
        />
      </Entry>
      <Entry>
        <ItemTitle
          imgUrl={service}
          itemTitle={translations["Member.PersonInfo.Customer"]}
          handlePress={() => goTo("ContactCustomerService")}
        />
      </Entry>
      <Entry>
        <ItemTitle
          imgUrl={leave}
          itemTitle={translations["Member.PersonInfo.Logout"]}
          handlePress={() => setIsLeaving(true)}
        />
      </Entry>
      <AlertModal
        isAlertModal={isLeaving}
        setIsAlertModal={setIsLeaving}
        imgUrl={signOut}
        textContent={`${translations["Alert.Logout.Check"]}\n${translations["Alert.Logout.Bye"]}`}
        checkClick={() => {
          setIsLeaving(false);
          attempt(logout());
        }}
      />
    </View>
  );
}

const Entry = ({ children }: { children: ReactNode }) => (
  <View style={styles.entry}>{children}</View>
);

/** Counted anew at each look: albums come and go. */
function useStorageSize() {
  const [isStorageOpen, setIsStorageOpen] = useState(false);
  const [used, setUsed] = useState("");
  const isFocused = useIsFocused();

  useEffect(() => {
    if (!isFocused) setIsStorageOpen(false);
  }, [isFocused]);

  const toggleStorage = () => {
    setIsStorageOpen(!isStorageOpen);
    if (isStorageOpen) return;
    callFiles(externalFolder).then(
      (total) => setUsed(sizeText(total)),
      (error) => log.warn("storage size", error),
    );
  };
  return { isStorageOpen, used, toggleStorage };
}

const styles = StyleSheet.create({
  entry: { borderBottomWidth: 1, borderBottomColor: Colors.neomorph.dark },
});
