import { defineConfig } from "@playwright/test";
import { browserToLaunch } from "./scripts/browser.mjs";

/** Free ports, so that the tests never meet a running app, nor the tests of another checkout. */
const [appPort, galleryPort, servicePort] = (
  process.env.KOTONAMI_TEST_PORTS ?? "8790,8791,8792"
).split(",");
/** These press the shared parts themselves, on the page that shows them. */
const galleryTests = ["**/gallery.spec.ts", "**/sound.spec.ts"];
const appOrigin = `http://127.0.0.1:${appPort}`;

/** A learner who has seen the guides. Advertisements pop up at multiples of three: never here. */
export const returningLearner = [
  { name: "walkthroughOnHomeScreen", value: "played" },
  { name: "walkthroughWordScreen", value: "played" },
  { name: "walkthroughWordDetail", value: "played" },
  { name: "walkthroughExamHome", value: "played" },
  { name: "walkthroughStartExam", value: "played" },
  { name: "walkthroughConversationScreen", value: "played" },
  { name: "walkthroughConversationSentence", value: "played" },
  { name: "walkthroughConversationDialogue", value: "played" },
  { name: "homepage.popupAdAppearCounter", value: '{"1":0.5,"2":0.5}' },
];

export default defineConfig({
  testDir: "e2e",
  // A busy machine takes its time. Where all is well, nobody waits for it.
  timeout: 120_000,
  expect: { timeout: 20_000 },
  fullyParallel: true,
  workers: 4,
  // A busy machine may need a second try; the report names every test that did.
  retries: process.env.CI ? 1 : 0,
  reporter: process.env.CI ? "dot" : "list",
  use: {
    baseURL: appOrigin,
    storageState: {
      cookies: [],
      origins: [{ origin: appOrigin, localStorage: returningLearner }],
    },
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
    locale: "zh-TW",
    timezoneId: "Asia/Taipei",
    // Tests read and touch a screen as soon as it is there, not while it slides in.
    contextOptions: { reducedMotion: "reduce" },
    trace: "retain-on-failure",
    launchOptions: {
      ...browserToLaunch(),
      args: [
        "--no-sandbox",
        // The app is built for the service's usual address.
        `--host-resolver-rules=MAP 127.0.0.1:8787 127.0.0.1:${servicePort}`,
        "--use-fake-device-for-media-stream",
        "--use-fake-ui-for-media-stream",
      ],
    },
  },
  projects: [
    { name: "app", testIgnore: ["**/*.alone.spec.ts", ...galleryTests] },
    {
      name: "gallery",
      testMatch: galleryTests,
      use: { baseURL: `http://127.0.0.1:${galleryPort}` },
    },
    // These change what the service answers, to everyone: one at a time, after the others.
    {
      name: "alone",
      testMatch: "**/*.alone.spec.ts",
      dependencies: ["app", "gallery"],
      fullyParallel: false,
      workers: 1,
    },
  ],
  webServer: [
    {
      command: `npx tsx service/main.ts --port ${servicePort} --data test-results/service`,
      url: `http://127.0.0.1:${servicePort}/storage/db/App.zip`,
    },
    {
      command: `npx tsx scripts/serveBuild.ts dist/web ${appPort}`,
      url: appOrigin,
    },
    {
      command: `npx tsx scripts/serveBuild.ts dist/gallery ${galleryPort}`,
      url: `http://127.0.0.1:${galleryPort}`,
    },
  ],
});
