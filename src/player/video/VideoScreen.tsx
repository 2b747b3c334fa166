import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { goTo } from "@/kit/navigation";
import { useAppDispatch } from "@/kit/store";
import { useLoaded } from "@/kit/useLoaded";
import { useParams } from "@/kit/useParams";
import { VideoTag } from "@/shared/video/VideoTag";
import { Header } from "@/widgets/headers/Header";
import { LoadState } from "@/widgets/LoadState";
import { ScrollView } from "@/widgets/scrolling";
import { Colors } from "@/widgets/theme";
import { actions as kiv } from "../audio/state";
import * as kivVideo from "./state";
import type { BookVideos } from "./state";
import { VideoInfoPanel } from "./VideoInfoPanel";
import { VideoPager } from "./VideoPager";
import { VideoPicker } from "./VideoPicker";

/** The videos of a printed book, page by page. */
export function VideoScreen() {
  const { serialNumber, name } = useParams<"VideoScreen">();
  const dispatch = useAppDispatch();
  const videos = useLoaded(kivVideo.source, { serialNumber, name });
  const { data } = videos;

  return (
    <View style={styles.page}>
      <Header
        themeColor={Colors.kivTheme}
        title={data?.book?.slogan ?? ""}
        onSearch={() => goTo("Search")}
        beforeScan={() => dispatch(kiv.stopAudioPlay())}
      />
      {data && <Videos serialNumber={serialNumber} {...data} />}
      <LoadState of={videos} themeColor={Colors.kivTheme} />
    </View>
  );
}

type Props = BookVideos & { serialNumber: string };

function Videos({ serialNumber, book, albums, currentVideo: first }: Props) {
  const [currentVideo, setCurrentVideo] = useState(first);
  const { version, page } = currentVideo;

  return (
    <>
      <VideoTag startsPlaying videoUrl={currentVideo.url} />
      <ScrollView>
        <VideoInfoPanel serialNumber={serialNumber} video={currentVideo} />
        <VideoPager
          book={book}
          albums={albums}
          currentVideo={currentVideo}
          onChoose={setCurrentVideo}
        />
        <VideoPicker
          videos={albums[version].find((each) => each.page === page)?.videos ?? []}
          currentVideo={currentVideo}
          onChoose={setCurrentVideo}
        />
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
});
