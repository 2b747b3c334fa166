import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useRef, useState } from "react";
import { useVideo } from "@/platform/video";
import { leaveVoice, takeVoice, tellSound } from "@/shared/voice/voice";

/** A video that speaks with the app's one voice: it and all other sounds silence each other. */
export function useExplanationVideo(address: string) {
  const [isOver, setIsOver] = useState(false);
  const pauseVideo = useRef(() => {});
  const [speaker] = useState(() => ({
    fallSilent: () => {
      pauseVideo.current();
      leaveVoice(speaker);
    },
  }));
  // Stands before the video: phones let nobody pause one that is released already.
  useFocusEffect(useCallback(() => () => speaker.fallSilent(), [speaker]));
  const video = useVideo(address, {
    onEnd: () => {
      setIsOver(true);
      speaker.fallSilent();
    },
  });

  useEffect(() => {
    pauseVideo.current = () => video.player.pause();
  }, [video.player]);

  const play = () => {
    takeVoice(speaker);
    tellSound(address);
    video.play();
  };

  return {
    ...video,
    position: isOver ? 0 : video.position,
    toggle: () => {
      if (video.isPlaying) {
        speaker.fallSilent();
        return;
      }
      if (isOver) video.seek(0);
      setIsOver(false);
      play();
    },
    /** Goes on from there. */
    seek: (seconds: number) => {
      setIsOver(false);
      video.seek(seconds);
      if (!video.isPlaying) play();
    },
  };
}
