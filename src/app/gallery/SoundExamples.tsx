import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useAppDispatch, useAppSelector } from "@/kit/store";
import { getDomainName } from "@/data/settings";
import { openGuestContext } from "@/data/userContext";
import { ItemsIsLike } from "@/shared/hearts/ItemsIsLike";
import { actions as favorite } from "@/shared/hearts/state";
import { AudioPlayer } from "@/shared/playlist/AudioPlayer";
import { actions as mediaPlayer } from "@/shared/playlist/state";
import { useRecorder } from "@/shared/voice/useRecorder";
import { useSpeaker } from "@/shared/voice/useSpeaker";
import { useSound } from "@/shared/voice/useSound";
import { NeumorphismButton } from "@/widgets/buttons/NeumorphismButton";
import { Text } from "@/widgets/Text";
import { constant, type } from "@/widgets/theme";
import { Example, Section } from "./Section";
import { tone } from "./tone";

const [low, middle, high] = [262, 330, 392].map((hertz) => tone(hertz, 1));
const missing = `${getDomainName()}/storage/sounds/missing.mp3`;

const lists: Record<string, (string | null)[]> = {
  "three sounds": [low, middle, high],
  "second missing": [low, missing, high],
  "second without address": [low, null, high],
  "one sound": [low],
  "long sound": [tone(262, 10)],
};

export const SoundExamples = () => (
  <>
    <Playlist />
    <Section title="Speakers">
      <Clip name="own clip 1" address={tone(440, 3)} />
      <Clip name="own clip 2" address={tone(494, 3)} />
      <Speaker name="speaker 1" address={tone(523, 3)} />
      <Speaker name="speaker 2" address={tone(587, 3)} />
      <Speaker name="missing" address={missing} />
    </Section>
    <Recorder />
    <Hearts />
  </>
);

function Playlist() {
  const dispatch = useAppDispatch();
  const [chosen, setChosen] = useState("three sounds");
  const { currentAudioIndex } = useAppSelector((state) => state.mediaPlayer);

  useEffect(() => {
    dispatch(mediaPlayer.setCurrentTrack(lists[chosen]));
  }, [dispatch, chosen]);

  return (
    <Section title="A list that plays" isColumn>
      <View style={styles.lists}>
        {Object.keys(lists).map((name) => (
          <Press key={name} name={name} onPress={() => setChosen(name)} />
        ))}
      </View>
      <Text accessibilityLabel="Current item" style={type.fs14}>
        {currentAudioIndex + 1} / {lists[chosen].length}
      </Text>
      <View style={styles.band}>
        <AudioPlayer />
      </View>
    </Section>
  );
}

function Clip({ name, address }: { name: string; address: string }) {
  const { isPlaying, togglePlay } = useSound();
  return (
    <Example name={isPlaying ? "playing" : "silent"}>
      <Press name={name} onPress={() => togglePlay(address)} />
    </Example>
  );
}

function Speaker({ name, address }: { name: string; address: string }) {
  const speak = useSpeaker();
  const isPlaying = useAppSelector((state) => state.adAudio.playing);
  return (
    <Example name={isPlaying ? "slot playing" : "slot silent"}>
      <Press name={name} onPress={() => void speak(address)} />
    </Example>
  );
}

function Recorder() {
  const { _startRecorder, _stopRecorder, isRecording, tempFilePath } = useRecorder();
  const { isPlaying, togglePlay } = useSound();
  return (
    <Section title="The learner's voice">
      <Example name={isRecording ? "recording" : "not recording"}>
        <Press name="record" onPress={() => void _startRecorder({ limit: 3 })} />
        <Press name="end the take" onPress={() => void _stopRecorder()} />
      </Example>
      <Example name={tempFilePath ? "a take" : "no take"}>
        <Press
          name={isPlaying ? "stop the take" : "play the take"}
          onPress={() => togglePlay(tempFilePath)}
        />
      </Example>
    </Section>
  );
}

/** They stay empty until the guest's database is open. */
function Hearts() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    void openGuestContext().then(() => dispatch(favorite.fetchFavorites()));
  }, [dispatch]);

  return (
    <Section title="Hearts">
      <Example name="word book">
        <ItemsIsLike code="WEN01" type="word" />
      </Example>
      <Example name="whole book">
        <ItemsIsLike code="KIVTEST000001" component="shopScreen" />
      </Example>
    </Section>
  );
}

const Press = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <NeumorphismButton
    text={name}
    height={44}
    borderRadius={22}
    fontSize={14}
    neomorphStyle={styles.press}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({
  lists: { flexDirection: "row", flexWrap: "wrap", gap: 12 },
  band: { height: 80, backgroundColor: constant.LAYER_ONE_BLUE },
  press: { paddingHorizontal: 16 },
});
