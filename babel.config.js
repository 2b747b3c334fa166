module.exports = (api) => {
  api.cache(true);
  return {
    presets: ["babel-preset-expo"],
    // Metro loads such imports by itself.
    env: { test: { plugins: ["@babel/plugin-transform-dynamic-import"] } },
  };
};
