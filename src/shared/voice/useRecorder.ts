import { useFocusEffect, useRoute } from "@react-navigation/native";
import { useCallback, useEffect, useRef, useState } from "react";
import { tellNotStored } from "@/kit/failure";
import { useAppDispatch, useAppSelector } from "@/kit/store";
import { usePermissionAlert } from "@/kit/usePermissionAlert";
import { takePath } from "@/data/takes";
import type { TakeName } from "@/data/takes";
import { moveFile, removeFile } from "@/platform/files";
import { log } from "@/platform/log";
import { recordTake } from "@/platform/recorder";
import type { Take } from "@/platform/recorder/types";
import { actions as voice } from "./state";

type TakeRequest = {
  /** Each take replaces the last one that the screen has recorded under the same name. */
  fileName?: TakeName;
  /** In seconds. */
  limit?: number;
  /** Gets the path of the finished take, however it ended. */
  getRecordResult?: (path: string) => void;
};

/**
 * Records the learner's voice; what sounds falls silent before. A take ends by a stop, at its limit,
 * when book audio starts, and when its screen or the app leaves the front: it counts all the same.
 * When the screen closes, its takes are deleted.
 */
export function useRecorder() {
  const dispatch = useAppDispatch();
  const tellRefused = usePermissionAlert();
  const screen = useRoute().key;
  const running = useRef<{ take: Take; finished: Promise<string | null> }>(null);
  const [files] = useState(() => new Set<string>());
  const [isRecording, setIsRecording] = useState(false);
  /** The last finished take. */
  const [tempFilePath, setTempFilePath] = useState<string | null>(null);

  /** Answers whether the microphone listens now. While a take runs it does nothing. */
  const _startRecorder = async ({
    fileName = "tempRecordFile",
    limit = 10,
    getRecordResult,
  }: TakeRequest = {}) => {
    if (running.current) return false;
    dispatch(voice.recordVoice());
    return new Promise<boolean>((resolve) => {
      const onStart = () => {
        setIsRecording(true);
        resolve(true);
      };
      const take = recordTake({ limit, onStart });
      const finished = keepTake(take, fileName).then((path) => {
        running.current = null;
        setIsRecording(false);
        // Changes nothing for a take that has begun: its promise is resolved already.
        resolve(false);
        if (path) {
          setTempFilePath(path);
          getRecordResult?.(path);
        }
        return path;
      });
      running.current = { take, finished };
    });
  };

  const keepTake = async ({ ended }: Take, fileName: TakeName) => {
    try {
      const end = await ended;
      if (end === "refused") tellRefused();
      if (!end || end === "refused") return null;
      const path = await takePath(fileName, screen);
      await moveFile(end.file, path);
      files.add(path);
      return path;
    } catch (error) {
      log.error("useRecorder", error);
      tellNotStored();
      return null;
    }
  };

  /** Answers the file of the take that it ends. Without a running take it changes nothing. */
  const _stopRecorder = useCallback(async () => {
    running.current?.take.stop();
    return (await running.current?.finished) ?? null;
  }, []);

  const _removeTempFile = (path: string) => {
    setTempFilePath(null);
    removeFile(path).catch((error) => log.warn("useRecorder", error));
  };

  // A headset's button can start the book audio at any time, also during a take.
  const isBookPlaying = useAppSelector((state) => state.kiv.playing);
  useEffect(() => {
    if (isBookPlaying) void _stopRecorder();
  }, [isBookPlaying, _stopRecorder]);

  useFocusEffect(useCallback(() => () => void _stopRecorder(), [_stopRecorder]));
  useEffect(
    () => () => {
      _stopRecorder()
        .then(() => Promise.all([...files].map(removeFile)))
        .catch((error) => log.warn("useRecorder", error));
    },
    [_stopRecorder, files],
  );

  return { _startRecorder, _stopRecorder, _removeTempFile, isRecording, tempFilePath };
}
