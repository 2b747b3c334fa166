const features = "word|exam|conversation|mybooks|player|kiv|home|member|inbox";
/** From bottom to top: a folder imports only from those before it. */
const floors = ["platform", "i18n", "data", "kit", "widgets", "shared", features, "app"];

module.exports = {
  forbidden: [
    {
      name: "no-circles",
      comment: "Types are gone before the app runs: they may close a circle.",
      severity: "error",
      from: {},
      to: { circular: true, viaOnly: { dependencyTypesNot: ["type-only"] } },
    },
    {
      name: "features-know-no-other-feature",
      severity: "error",
      from: { path: `^src/(${features})/`, pathNot: "[.]test[.]" },
      to: { path: `^src/(${features})/`, pathNot: "^src/$1/" },
    },
    {
      name: "one-voice",
      comment: "Short sounds play through src/shared/voice, one at a time.",
      severity: "error",
      from: { path: "^src/", pathNot: "^src/(platform/shortSound|shared/voice)/" },
      to: { path: "^src/platform/shortSound/index" },
    },
    ...floors.slice(0, -1).map((floor, index) => ({
      name: `${floor === features ? "features" : floor}-knows-nothing-above`,
      severity: "error",
      // The hooks of the store tell what it holds.
      from: { path: `^src/(${floor})/`, pathNot: "[.]test[.]|^src/kit/store[.]ts$" },
      to: { path: `^src/(${floors.slice(index + 1).join("|")})/` },
    })),
  ],
  options: {
    tsPreCompilationDeps: true,
    tsConfig: { fileName: "tsconfig.json" },
    doNotFollow: { path: "node_modules" },
    exclude: { path: "^src/assets/" },
  },
};
