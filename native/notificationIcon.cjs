const { copyFileSync, mkdirSync } = require("node:fs");
const { join } = require("node:path");
const {
  AndroidConfig,
  withAndroidColors,
  withDangerousMod,
} = require("expo/config-plugins");

/** Makes the icon and the colour that the messaging library's own plugin only names. */
module.exports = (app, { icon, color }) => {
  const withColor = withAndroidColors(app, (mod) => {
    mod.modResults = AndroidConfig.Colors.assignColorValue(mod.modResults, {
      name: "notification_icon_color",
      value: color,
    });
    return mod;
  });
  return withDangerousMod(withColor, [
    "android",
    (mod) => {
      const { platformProjectRoot, projectRoot } = mod.modRequest;
      // A notification's icon is 24 points wide: 96 pixels at this density.
      const folder = join(platformProjectRoot, "app/src/main/res/drawable-xxxhdpi");
      mkdirSync(folder, { recursive: true });
      copyFileSync(join(projectRoot, icon), join(folder, "notification_icon.png"));
      return mod;
    },
  ]);
};
