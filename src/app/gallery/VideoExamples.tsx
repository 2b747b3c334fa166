import { StyleSheet } from "react-native";
import { goTo } from "@/kit/navigation";
import { getDomainName } from "@/data/settings";
import { VideoTag } from "@/shared/video/VideoTag";
import { NeumorphismButton } from "@/widgets/buttons/NeumorphismButton";
import { Section } from "./Section";

const sample = `${getDomainName()}/storage/samples/KIVTEST000001`;
const video = { videoUrl: `${sample}.mp4`, subtitleUrl: `${sample}.vtt` };

export const VideoExamples = () => (
  <Section title="Videos" isColumn>
    <VideoTag videoUrl={video.videoUrl} />
    <Open name="with subtitles" onPress={() => goTo("VideoFull", video)} />
    <Open
      name="over the whole screen"
      onPress={() => goTo("VideoFull", { ...video, isFull: true })}
    />
  </Section>
);

const Open = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <NeumorphismButton
    text={name}
    height={44}
    borderRadius={22}
    fontSize={14}
    neomorphStyle={styles.button}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({ button: { paddingHorizontal: 16 } });
