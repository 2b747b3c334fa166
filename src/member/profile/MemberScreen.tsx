import type { ComponentType } from "react";
import { StyleSheet, View } from "react-native";
import { useBackRoute } from "@/kit/useBackRoute";
import defaultPhoto from "@/assets/screen/Member/all_photo_member.png";
import type { MemberProfileRow } from "@/data/memberProfile";
import { useTranslate } from "@/i18n/LocalizationProvider";
import type { TextKey } from "@/i18n/texts/types";
import { PageWithPlayer } from "@/shared/playerButton/PageWithPlayer";
import { ScrollView } from "@/widgets/scrolling";
import { Text } from "@/widgets/Text";
import { Colors, space, type } from "@/widgets/theme";
import { SystemSetting } from "../settings/SystemSetting";
import { PersonInfo } from "./PersonInfo";
import { ProfilePhotoButton } from "./ProfilePhotoButton";
import { SwitchBar } from "./SwitchBar";
import { useMemberTab } from "./useMemberTab";
import { usePerson } from "./usePerson";

type Tab = {
  title: TextKey;
  Content: ComponentType<{ person: MemberProfileRow | null }>;
};

const tabs: Tab[] = [
  { title: "Member.Header.Title1", Content: PersonInfo },
  { title: "Member.Header.Title2", Content: SystemSetting },
];

/** The member's own page. */
export function MemberScreen() {
  const { translations } = useTranslate();
  const { person, choosePhoto } = usePerson();
  const { focusTabID, setFocusTabID } = useMemberTab();
  const { Content } = tabs[focusTabID];
  useBackRoute("Member");

  return (
    <PageWithPlayer title={translations["Member.Header.Title"]}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.head}>
          <ProfilePhotoButton
            imageSource={person?.image ? { uri: person.image } : defaultPhoto}
            onPress={() => void choosePhoto()}
          />
          <Text numberOfLines={2} style={styles.name}>
            {person?.name}
          </Text>
        </View>
        <SwitchBar
          titles={tabs.map(({ title }) => translations[title])}
          focusTabID={focusTabID}
          setFocusTabID={setFocusTabID}
        />
        <Content person={person} />
      </ScrollView>
    </PageWithPlayer>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: space.page, paddingBottom: space.lg * 2 },
  head: { alignItems: "center", gap: space.sm, paddingVertical: space.lg },
  name: { ...type.fs18B, minHeight: 24, textAlign: "center", color: Colors.darkText },
});
