import { Image, StyleSheet, View } from "react-native";
import { useAppDispatch, useAppSelector } from "@/kit/store";
import gray from "@/assets/screen/AudioPlayer/kiv_icon_mp3_gray.png";
import green from "@/assets/screen/AudioPlayer/kiv_icon_mp3_green.png";
import { columnWidth } from "@/widgets/columnWidth";
import { useRoomAcross } from "@/widgets/DeviceDimensions";
import { Press } from "@/widgets/Press";
import { Text } from "@/widgets/Text";
import { constant, type } from "@/widgets/theme";
import { selectKiv, selectTracks } from "../selectors";
import { actions as kiv } from "../state";

/** The tracks of the page that plays. */
export function AudioTrackPicker() {
  const dispatch = useAppDispatch();
  const { trackIndex } = useAppSelector(selectKiv);
  const tracks = useAppSelector(selectTracks);
  const columns = Math.floor((useRoomAcross() * 0.9) / 80);

  return (
    <View style={styles.grid}>
      {tracks.map(({ id, title }, index) => {
        const isCurrent = index === trackIndex;
        return (
          <Press
            key={id}
            aria-selected={isCurrent}
            disabled={isCurrent}
            style={[styles.cell, { width: columnWidth(columns) }]}
            onPress={() => dispatch(kiv.playTrack(index))}
          >
            <Image source={isCurrent ? green : gray} />
            <Text style={styles.title}>{title}</Text>
          </Press>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignSelf: "center",
    width: "90%",
    marginTop: 10,
  },
  cell: { alignItems: "center", paddingVertical: 6 },
  title: { ...type.fs10, marginTop: 2, color: constant.LAYER_ONE_GRAY },
});
