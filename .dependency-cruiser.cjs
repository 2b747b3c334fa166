const features = "^src/(word|exam|conversation|mybooks|player|kiv|home|member|inbox)/";
/** From bottom to top: a folder imports only from those before it. */
const layers = ["platform", "data", "i18n", "app/kit", "widgets"];

module.exports = {
  forbidden: [
    { name: "no-circles", severity: "error", from: {}, to: { circular: true } },
    {
      name: "shared-code-knows-no-feature",
      severity: "error",
      from: { path: `^src/(${layers.join("|")})/` },
      to: { path: features },
    },
    {
      name: "app-is-on-top",
      severity: "error",
      from: { path: "^src/", pathNot: "^src/app/|[.]test[.]" },
      to: { path: "^src/app/(?!kit/)" },
    },
    ...layers.slice(0, -1).map((layer, index) => ({
      name: `${layer}-knows-nothing-above`,
      severity: "error",
      from: { path: `^src/${layer}/`, pathNot: "[.]test[.]" },
      to: { path: `^src/(${layers.slice(index + 1).join("|")})/` },
    })),
  ],
  options: {
    tsConfig: { fileName: "tsconfig.json" },
    doNotFollow: { path: "node_modules" },
    exclude: { path: "^src/assets/" },
  },
};
