import { all, call, cancel, fork, put, take } from "typed-redux-saga";
import { actions as homepage } from "@/home/page/state";
import { actions as learn } from "@/kit/slices/learn";
import { actionTypes as user } from "@/kit/slices/user";
import { log } from "@/platform/log";
import { actions as favorite } from "@/shared/hearts/state";

type Saga = () => Generator;
/** The workers of each slice, by its key. */
export type Workers = [slice: string, saga: Saga][];

/** Each learner gets workers of their own: what comes late for the one before is dropped. */
export function* rootSaga(ofThePhone: Workers, ofTheLearner: Workers) {
  yield* fork(runAll, ofThePhone);
  let workers = yield* fork(runAll, ofTheLearner);
  while (true) {
    yield* take(user.USER_LOADED);
    yield* cancel(workers);
    workers = yield* fork(runAll, ofTheLearner);
    yield* fork(firstLoads);
  }
}

/** What several areas show of a learner, before any of them asks for it. */
function* firstLoads() {
  // The home page waits for these two.
  yield* put(homepage.fetchFacts());
  yield* put(homepage.fetchDailyWords());
  yield* put(favorite.fetchFavorites());
  yield* put(favorite.fetchItemsFavorites());
  yield* put(learn.getOnlineRecords());
}

function* runAll(workers: Workers) {
  yield* all(workers.map(([slice, saga]) => call(runApart, slice, saga)));
}

/** The end of one slice's workers must not end those of the others. */
export function* runApart(slice: string, saga: Saga) {
  try {
    yield* call(saga);
  } catch (error) {
    log.error(slice, error);
  }
}
