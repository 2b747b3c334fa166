import { useIsFocused } from "@react-navigation/native";
import { StatusBar } from "expo-status-bar";
import { useEffect, useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { usePage } from "@/kit/page";
import type { Page } from "@/kit/page";
import type { Routes } from "@/kit/routes";
import { useParams } from "@/kit/useParams";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { lockLandscape, lockPortrait, unlockOrientation } from "@/platform/orientation";
import { WholeWindowScreen } from "@/platform/wholeWindow";
import { showPage } from "@/shared/catalogue/press/showPage";
import { leadOn } from "@/shared/catalogue/videos/leadOn";
import { usePlayback } from "@/shared/video/usePlayback";
import { SizeButton, VideoControls } from "@/shared/video/VideoControls";
import { VideoStage } from "@/shared/video/VideoStage";
import { BackText } from "@/widgets/headers/BackText";
import { Press } from "@/widgets/Press";
import { Text } from "@/widgets/Text";
import { constant, type } from "@/widgets/theme";
import { useSubtitle } from "./useSubtitle";

/** A book's sample or an advertisement, alone on a black screen. */
export function VideoFullScreen() {
  const params = useParams<"VideoFull">();
  const page = usePage();
  const { videoUrl, subtitleUrl, previousScreen, introduceBtnOnPress } = params;
  const isFocused = useIsFocused();
  const insets = useSafeAreaInsets();
  const { isFull, resize } = useFull(params.isFull);
  const [hasControls, setHasControls] = useState(false);
  const video = usePlayback(videoUrl, {
    startsPlaying: true,
    interval: subtitleUrl ? 0.25 : 1,
    onEnd: () => finish(params, page),
  });
  const subtitle = useSubtitle(subtitleUrl, video.position);
  const seeMore = previousScreen === "ShopPlay" ? page.goBack : introduceBtnOnPress;

  return (
    <WholeWindowScreen isOn={isFull && isFocused} onClose={page.goBack}>
      <View
        style={[
          styles.page,
          { paddingLeft: insets.left, paddingRight: insets.right },
          !isFull && { paddingTop: insets.top, paddingBottom: insets.bottom },
        ]}
      >
        <StatusBar hidden />
        {!isFull && <BackText color={constant.WHITE} style={styles.back} />}
        <View style={styles.place}>
          <View style={isFull ? styles.full : styles.wide}>
            <VideoStage
              video={video}
              subtitle={subtitle}
              hasControls={hasControls}
              onPress={() => setHasControls(!hasControls)}
            >
              <VideoControls
                video={video}
                top={
                  isFull && (
                    <View style={styles.top}>
                      <BackText color={constant.WHITE} />
                      {seeMore && <MoreButton onPress={() => seeMore(page)} />}
                    </View>
                  )
                }
                corner={<SizeButton isFull={isFull} onPress={resize} />}
              />
            </VideoStage>
          </View>
          {!isFull && seeMore && (
            <View style={styles.more}>
              <MoreButton onPress={() => seeMore(page)} />
            </View>
          )}
        </View>
      </View>
    </WholeWindowScreen>
  );
}

/** The screen follows the phone as it is turned, until the learner presses the size button. */
function useFull(startsFull = false) {
  const { width, height } = useWindowDimensions();
  const [chosen, setChosen] = useState<boolean | null>(startsFull || null);
  // In the browser of a turned phone, the app is a column as wide as the window is high: equal
  // sides count as wide.
  const isFull = chosen ?? width >= height;

  useEffect(() => {
    void (startsFull ? lockLandscape() : unlockOrientation());
    return () => {
      void lockPortrait();
    };
  }, [startsFull]);

  const resize = () => {
    void (isFull ? lockPortrait() : lockLandscape());
    setChosen(!isFull);
  };
  return { isFull, resize };
}

/** At its end, the video leads where its opener asked for. Otherwise it can be played again. */
function finish(video: Routes["VideoFull"], page: Page) {
  const { bookCode, previousScreen, finishType, finishValue } = video;
  if (previousScreen === "ShopPlay") {
    // The book's page lies below.
    page.goBack();
    return;
  }
  if (bookCode) {
    page.replaceWith("ShopGuide", { bookCode });
    return;
  }
  if (previousScreen !== "VideoAd") return;
  const next = leadOn(video);
  if (next) next(page);
  else if (finishType === "url") void showPage(finishValue ?? "");
  else if (finishType === "back" || finishType === "word_book_detail") page.goBack();
}

function MoreButton({ onPress }: { onPress: () => void }) {
  const { translations } = useTranslate();
  return (
    <Press hitSlop={6} style={styles.button} onPress={onPress}>
      <Text style={styles.buttonText}>{translations["Homepage.Component.SeeMore"]}</Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: constant.BLACK },
  back: { alignSelf: "flex-start", marginTop: 11, marginLeft: 20 },
  place: { flex: 1, justifyContent: "center" },
  full: { flex: 1 },
  wide: { width: "100%", aspectRatio: 16 / 9, maxHeight: "80%" },
  top: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    pointerEvents: "box-none",
  },
  more: { alignItems: "flex-end", marginTop: 12, marginRight: 12 },
  button: {
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: constant.WHITE,
  },
  buttonText: { ...type.fs16, color: constant.WHITE },
});
