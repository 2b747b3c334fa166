/*
 * Starts all that the measurements share, which is the service, a browser and the servers of the
 * two builds, and hands it to them as one bench. The measurements run strictly one after another,
 * so that they don't take computing time from each other. The process then ends by itself instead
 * of closing each part.
 */
import { chromium } from "@playwright/test";
import { startService } from "../../service/service";
import { browserToLaunch } from "../browser.mjs";
import { buildForBrowser } from "../builds.mjs";
import { servePages } from "../servePages";
import { measureAccount } from "./account";
import { measureBookAudio } from "./bookAudio";
import { measureConversation } from "./conversation";
import { measureData } from "./data";
import { measureExplanations } from "./examExplanations";
import { measureExamRun } from "./examRun";
import { measureExams } from "./exams";
import { measureExamSets } from "./examSets";
import { measureFindAgain } from "./findAgain";
import { measureHome } from "./home";
import { measureMessages } from "./messages";
import { measureRecorder } from "./recorder";
import { measureRolePlay } from "./rolePlay";
import { measureStart } from "./start";
import type { Bench } from "./tools";
import { measureWordDetail } from "./wordDetail";
import { measureWordList } from "./wordList";
import { measureWordStudy } from "./wordStudy";
import { measureYears } from "./years";

/**
 * Prints the figures that matter, one line each, of the builds that the browser tests use.
 * `npm run bench -- wordList` prints those of one area.
 */
const areas: Record<string, (bench: Bench) => Promise<void>> = {
  start: measureStart,
  years: measureYears,
  home: measureHome,
  findAgain: measureFindAgain,
  account: measureAccount,
  data: measureData,
  wordList: measureWordList,
  wordStudy: measureWordStudy,
  wordDetail: measureWordDetail,
  exams: measureExams,
  examRun: measureExamRun,
  bookAudio: measureBookAudio,
  conversation: measureConversation,
  examSets: measureExamSets,
  examExplanations: measureExplanations,
  recorder: measureRecorder,
  rolePlay: measureRolePlay,
  messages: measureMessages,
};

/**
 * A measurement that fails rejects this promise. Nothing catches it here, so Node ends with an
 * error and the areas after it don't run.
 */
async function main() {
  // The first two arguments are Node and the script itself. What follows are names of areas, and
  // none at all means all of them.
  const wanted = process.argv.slice(2);
  buildForBrowser({ onlyMissing: true });
  const service = await startService({ port: 0, dataFolder: "test-results/bench" });
  const { host } = new URL(service.origin);
  const browser = await chromium.launch({
    ...browserToLaunch(),
    args: [
      "--no-sandbox",
      "--use-fake-device-for-media-stream",
      "--use-fake-ui-for-media-stream",
      // The app is built for the service's usual address.
      `--host-resolver-rules=MAP 127.0.0.1:8787 ${host}`,
    ],
  });
  const bench: Bench = {
    browser,
    appOrigin: await servePages("dist/web", 0),
    galleryOrigin: await servePages("dist/gallery", 0),
    serviceOrigin: service.origin,
  };
  // The order is that of the record, not of the arguments: "data home" still runs home first. A
  // name that isn't in the record matches nothing.
  for (const [name, measure] of Object.entries(areas)) {
    if (wanted.length === 0 || wanted.includes(name)) await measure(bench);
  }
}

// The servers end with this process, and the browser too, however it ends.
void main().then(() => process.exit());
