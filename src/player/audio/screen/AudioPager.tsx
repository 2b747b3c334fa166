import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useAppDispatch, useAppSelector } from "@/kit/store";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { Sheet } from "@/widgets/modals/Sheet";
import { Press } from "@/widgets/Press";
import { Text } from "@/widgets/Text";
import { Colors, constant, type } from "@/widgets/theme";
import { selectKiv } from "../selectors";
import { actions as kiv } from "../state";
import { AudioPickerScreen } from "./AudioPickerScreen";

/** Turns the book's pages, and opens the sheet of them all. */
export function AudioPager() {
  const { translations } = useTranslate();
  const dispatch = useAppDispatch();
  const { page, playing } = useAppSelector(selectKiv);
  const [isOpen, setIsOpen] = useState(false);
  /** The sound was paused only for the choice. */
  const [playsOn, setPlaysOn] = useState(false);
  const pageLabel = translations["Learn.LearnItem.Page"].replace("{0}", page);

  const open = () => {
    setIsOpen(true);
    setPlaysOn(playing);
    if (playing) dispatch(kiv.stopAudioPlay());
  };
  const close = () => setIsOpen(false);

  return (
    <View style={styles.bar}>
      <Press
        accessibilityLabel={translations["Audio.Player.PreviousPage"]}
        style={styles.arrow}
        onPress={() => dispatch(kiv.previousPage())}
      >
        <Text style={styles.text}>{"<"}</Text>
      </Press>
      <Press accessibilityLabel={pageLabel} style={styles.page} onPress={open}>
        <Text style={styles.text}>{pageLabel}</Text>
      </Press>
      <Press
        accessibilityLabel={translations["Audio.Player.NextPage"]}
        style={styles.arrow}
        onPress={() => dispatch(kiv.nextPage())}
      >
        <Text style={styles.text}>{">"}</Text>
      </Press>
      <Sheet
        isOpen={isOpen}
        onClose={close}
        place="bottom"
        accessibilityLabel={translations["Audio.Picker.TypePages"]}
      >
        <AudioPickerScreen
          onClose={close}
          onGoBack={() => {
            close();
            if (playsOn) dispatch(kiv.startAudioPlay());
          }}
          onSetPage={(version, chosen) => {
            close();
            dispatch(kiv.setPage(version, chosen));
          }}
        />
      </Sheet>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    marginTop: 15,
    backgroundColor: Colors.kivTheme,
  },
  arrow: { width: 60, height: 44, alignItems: "center", justifyContent: "center" },
  page: { minWidth: 120, height: 44, alignItems: "center", justifyContent: "center" },
  text: { ...type.fs14B, color: constant.WHITE },
});
