import { useState } from "react";
import { Image, StyleSheet, View } from "react-native";
import { goTo } from "@/kit/navigation";
import arrow from "@/assets/screen/AudioPlayer/kiv_icon_arrow_down.png";
import magnifier from "@/assets/screen/AudioPlayer/kiv_icon_search.png";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useAlert } from "@/i18n/useAlert";
import { NeumorphismButton } from "@/widgets/buttons/NeumorphismButton";
import { columnWidth } from "@/widgets/columnWidth";
import DeviceDimensions from "@/widgets/DeviceDimensions";
import { useCheckLoginStatus } from "@/widgets/hooks/useCheckLoginStatus";
import { Press } from "@/widgets/Press";
import { ScrollView } from "@/widgets/scrolling";
import { Text, TextInput } from "@/widgets/Text";
import { Colors, constant, space, type } from "@/widgets/theme";
import { findPage } from "./findPage";
import type { NumberedPage } from "./findPage";
import { NeomorphTextPressButton } from "./NeomorphTextPressButton";

type PickedAlbum<Version> = {
  version: Version;
  /** One without a name has no tab of its own, unless it is the first. */
  name: string | null | undefined;
  pages: readonly NumberedPage[];
};

export type PagePickerProps<Version> = {
  albums: readonly PickedAlbum<Version>[];
  /** The page at hand. */
  version: Version;
  page: string;
  onClose: () => void;
  /** Nothing was chosen: all is as before. */
  onGoBack: () => void;
  onSetPage: (version: Version, page: string) => void;
};

/** All pages of a book's albums, to choose one or to type its number. */
export function PagePicker<Version extends string>({
  albums,
  version,
  page: current,
  onClose,
  onGoBack,
  onSetPage,
}: PagePickerProps<Version>) {
  const { translations } = useTranslate();
  const alert = useAlert();
  const { checkLoginStatus } = useCheckLoginStatus();
  const [album, setAlbum] = useState(version);
  const [typed, setTyped] = useState("");
  const pages = albums.find((each) => each.version === album)?.pages ?? [];
  const tabs = albums.filter(({ name }, index) => index === 0 || name);

  const setInputPage = () => {
    const found = findPage(pages, typed);
    if (found) return onSetPage(album, found.page);
    alert({
      title: translations["Alert.Title.Warn"],
      content: translations["Alert.ContentAudio.NoPage"],
    });
  };
  const scan = () => {
    onClose();
    void checkLoginStatus(() => goTo("QR"));
  };

  return (
    <View style={styles.sheet}>
      <Press
        accessibilityLabel={translations["Alert.Title.Close"]}
        style={styles.arrow}
        onPress={onGoBack}
      >
        <Image source={arrow} />
      </Press>
      {tabs.length > 1 && (
        <View style={styles.tabs}>
          {tabs.map((tab) => (
            <NeomorphTextPressButton
              key={tab.version}
              text={tab.name ?? ""}
              isChosen={tab.version === album}
              onPress={() => setAlbum(tab.version)}
            />
          ))}
        </View>
      )}
      <View style={styles.field}>
        <Image source={magnifier} />
        <TextInput
          accessibilityLabel={translations["Audio.Picker.TypePages"]}
          placeholder={translations["Audio.Picker.TypePages"]}
          placeholderTextColor={constant.LAYER_THREE_GRAY}
          inputMode="numeric"
          returnKeyType="done"
          selectTextOnFocus
          value={typed}
          style={styles.input}
          onChangeText={setTyped}
          onSubmitEditing={setInputPage}
        />
      </View>
      <View style={styles.rule} />
      {pages.length === 0 ? (
        <View style={styles.missing}>
          <Text style={styles.missingText}>
            {translations["Audio.Picker.NotDownloadedYet"]}
          </Text>
          <NeumorphismButton
            text={translations["Audio.Picker.ScanQRCode"]}
            neomorphStyle={styles.scan}
            textStyle={type.fs18B}
            onPress={scan}
          />
        </View>
      ) : (
        <ScrollView
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.grid}
        >
          {pages.map(({ page }) => {
            const isCurrent = page === current && album === version;
            return (
              <Press
                key={page}
                aria-selected={isCurrent}
                disabled={isCurrent}
                style={styles.cell}
                onPress={() => onSetPage(album, page)}
              >
                <Text style={[type.fs14, isCurrent && styles.current]}>
                  {translations["Learn.LearnItem.Page"].replace("{0}", page)}
                </Text>
              </Press>
            );
          })}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    flexShrink: 1,
    height: DeviceDimensions.ScreenHeight * 0.85,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: Colors.background,
  },
  arrow: {
    alignSelf: "center",
    width: 60,
    height: 44,
    alignItems: "center",
    justifyContent: "center",
  },
  tabs: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "center",
    gap: space.sm,
  },
  field: {
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "center",
    width: 268,
    height: 44,
    marginTop: 15,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 22,
    borderColor: constant.LAYER_THREE_GRAY,
  },
  // Browsers on phones zoom into fields with smaller letters.
  input: { ...type.fs16, flex: 1, height: 42, paddingRight: 20, textAlign: "center" },
  rule: {
    alignSelf: "center",
    width: "90%",
    height: 1,
    marginTop: 15,
    backgroundColor: "#E4E4E4",
  },
  missing: { flex: 1, alignItems: "center", justifyContent: "center", gap: space.md },
  missingText: { ...type.fs18, color: constant.LAYER_ONE_GRAY },
  scan: { minWidth: 148, height: 44, borderRadius: 7, paddingHorizontal: space.md },
  grid: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignSelf: "center",
    width: "84%",
    paddingVertical: 10,
  },
  cell: {
    width: columnWidth(3),
    height: 48,
    alignItems: "center",
    justifyContent: "center",
  },
  current: { fontWeight: "bold", color: Colors.kivTheme },
});
