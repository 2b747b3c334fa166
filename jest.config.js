const alias = {
  "^@/(.*)$": "<rootDir>/src/$1",
  "^expo-sqlite$": "<rootDir>/test/sqliteNode.ts",
  "^expo-secure-store$": "<rootDir>/test/secureStore.ts",
  "^@react-native-async-storage/async-storage$": "<rootDir>/test/asyncStorage.ts",
};

const testRunner = "<rootDir>/test/runner.js";

module.exports = {
  // A busy machine may take its time.
  testTimeout: 60_000,
  // Jest gives a worker half a second to end. On a busy machine a large one needs more.
  workerIdleMemoryLimit: "150MB",
  projects: [
    {
      displayName: "data",
      testRunner,
      preset: "jest-expo/node",
      testMatch: ["<rootDir>/{src,service,scripts}/**/*.test.ts"],
      setupFilesAfterEnv: ["<rootDir>/test/quiet.ts"],
      moduleNameMapper: {
        // Node would get the browser's sides, which need a page.
        "^@/platform/credentials$": "<rootDir>/src/platform/credentials/index.ts",
        "^@/platform/network$": "<rootDir>/test/network.ts",
        "^@/platform/upload$": "<rootDir>/test/upload.ts",
        ...alias,
        "[.](db|wasm|png|jpg)$": "<rootDir>/test/asset.ts",
      },
    },
    {
      displayName: "screens",
      testRunner,
      preset: "jest-expo",
      testMatch: ["<rootDir>/src/**/*.test.tsx"],
      moduleNameMapper: {
        ...alias,
        "[.](db|wasm)$": "<rootDir>/test/asset.ts",
      },
      resolver: "react-native-worklets/jest/resolver",
      setupFiles: ["react-native-gesture-handler/jestSetup"],
      setupFilesAfterEnv: ["<rootDir>/test/setupScreens.ts", "<rootDir>/test/quiet.ts"],
      transformIgnorePatterns: [
        "/node_modules/(?!(.pnpm|react-native|@react-native|@react-native-community|expo|@expo|react-navigation|@react-navigation|standard-navigation|react-redux))",
        "/node_modules/react-native-reanimated/plugin/",
        "/node_modules/@react-native/babel-preset/",
      ],
    },
  ],
};
