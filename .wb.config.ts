import base from "./playwright.config";
export default { ...base, testDir: "/work/main/e2e", outputDir: "/tmp/wordbooks/results", workers: 2, webServer: undefined,
  use: { ...base.use, baseURL: "http://127.0.0.1:8933", actionTimeout: 8000, storageState: { cookies: [], origins: [{ origin: "http://127.0.0.1:8933", localStorage: [{name:"walkthroughOnHomeScreen",value:"played"},{name:"homepage.popupAdAppearCounter",value:'{"1":1,"2":1}'}] }] } }, projects: [{ name: "app" }] };
