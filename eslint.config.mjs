import hooks from "eslint-plugin-react-hooks";
import typescript from "typescript-eslint";

export default typescript.config(
  {
    ignores: [
      "dist",
      "service/build",
      "service/data",
      "test-results",
      "playwright-report",
      ".expo",
      "ios",
      "android",
      "native/phone/android/build",
    ],
  },
  ...typescript.configs.recommended,
  {
    files: ["**/*.{ts,tsx}"],
    plugins: { "react-hooks": hooks },
    rules: {
      "react-hooks/rules-of-hooks": "error",
      "react-hooks/exhaustive-deps": "error",
      "@typescript-eslint/no-unused-vars": ["error", { argsIgnorePattern: "^_" }],
      "@typescript-eslint/no-empty-function": "off",
      "no-console": ["error", { allow: ["warn", "error"] }],
      eqeqeq: ["error", "always", { null: "ignore" }],
    },
  },
  {
    // A failure that nobody waits for is lost: catch it, or hand it to `attempt`. Only what
    // never fails may go with `void`.
    files: ["src/**/*.{ts,tsx}"],
    languageOptions: { parserOptions: { projectService: true } },
    rules: {
      "@typescript-eslint/no-floating-promises": "error",
      "@typescript-eslint/no-misused-promises": "error",
    },
  },
  {
    files: ["src/**/*.tsx"],
    ignores: [
      "src/widgets/{Press,Text,scrolling}.tsx",
      "src/platform/**",
      "**/*.test.tsx",
    ],
    rules: {
      "no-restricted-imports": [
        "error",
        {
          paths: [
            {
              name: "react-native",
              importNames: ["Text", "TextInput"],
              message: "Use those of @/widgets/Text.",
            },
            {
              name: "react-native",
              importNames: ["ScrollView", "FlatList"],
              message: "Use those of @/widgets/scrolling.",
            },
            {
              name: "react-native",
              importNames: ["Pressable", "TouchableOpacity", "TouchableWithoutFeedback"],
              message: "Use Press of @/widgets/Press.",
            },
          ],
        },
      ],
    },
  },
  {
    files: ["service/**", "scripts/**", "e2e/**", "test/**"],
    rules: { "no-console": "off" },
  },
  {
    files: ["*.config.js", "**/*.cjs", "src/widgets/imageAssets.ts", "test/**"],
    rules: { "@typescript-eslint/no-require-imports": "off" },
  },
);
