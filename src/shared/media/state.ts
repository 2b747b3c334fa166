import { all, call, put, select, takeEvery, takeLatest } from "typed-redux-saga";
import { tellNotStored } from "@/kit/failure";
import { mergeReducer, safely } from "@/kit/slice";
import type { RootState } from "@/kit/store";
import type { AlbumVersion } from "@/data/albums/albums";
import type { KivListItem } from "@/data/albums/media";
import { getAudioData, getVideoData, removeCD } from "@/data/albums/mediaOnPhone";
import { removeVideo } from "@/data/albums/videoRecord";

/** The sound and the videos of printed books that the learner has on this phone. */
export type KivCloudState = {
  audio: KivListItem[];
  video: KivListItem[];
  status: "loading" | "ready" | "failed";
};
const initialState: KivCloudState = { audio: [], video: [], status: "loading" };

export const actionTypes = {
  UPDATE_STATE: "kivCloud/UPDATE_STATE",
  FETCH_MEDIA: "kivCloud/FETCH_MEDIA",
  REMOVE_CD: "kivCloud/REMOVE_CD",
  CD_REMOVED: "kivCloud/CD_REMOVED",
  REMOVE_VIDEO: "kivCloud/REMOVE_VIDEO",
} as const;

export const actions = {
  updateState: (payload: Partial<KivCloudState>) => ({
    type: actionTypes.UPDATE_STATE,
    payload,
  }),
  fetchMedia: () => ({ type: actionTypes.FETCH_MEDIA }),
  /** One album of a book, or all that it has. */
  removeCD: (code: string, disc: AlbumVersion | "all") => ({
    type: actionTypes.REMOVE_CD,
    payload: { code, disc },
  }),
  /** For the player, which may hold this book. */
  cdRemoved: (code: string) => ({ type: actionTypes.CD_REMOVED, payload: code }),
  removeVideo: (code: string) => ({ type: actionTypes.REMOVE_VIDEO, payload: code }),
};

export const reducer = mergeReducer(initialState, actionTypes);

export function* saga() {
  const failed = actions.updateState({ status: "failed" });
  yield* takeLatest(actionTypes.FETCH_MEDIA, safely(fetchMedia, failed));
  yield* takeEvery(actionTypes.REMOVE_CD, safely(deleteCD, tellNotStored));
  yield* takeEvery(actionTypes.REMOVE_VIDEO, safely(deleteVideo, tellNotStored));
}

function* fetchMedia() {
  const [audio, video] = yield* all([call(getAudioData), call(getVideoData)]);
  yield* put(actions.updateState({ audio, video, status: "ready" }));
}

/** A book leaves the list at once. When its sound can't be deleted, it comes back. */
function* deleteCD({ payload }: ReturnType<typeof actions.removeCD>) {
  const { code, disc } = payload;
  if (disc === "all") {
    const { audio } = yield* select((state: RootState) => state.kivCloud);
    const left = audio.filter((item) => item.code !== code);
    yield* put(actions.updateState({ audio: left }));
  }
  try {
    yield* call(removeCD, code, disc);
    yield* put(actions.cdRemoved(code));
  } finally {
    yield* put(actions.fetchMedia());
  }
}

function* deleteVideo({ payload }: ReturnType<typeof actions.removeVideo>) {
  yield* call(removeVideo, payload);
  yield* put(actions.fetchMedia());
}
