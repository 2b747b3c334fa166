const { AndroidConfig, withAndroidManifest } = require("expo/config-plugins");

/**
 * Android begins all pages anew when one of these changes and the app doesn't say that it can go on: another
 * size of texts or of all that is shown, bold texts, the other screen of a foldable, a keyboard with arrows.
 */
const changes = ["fontScale", "fontWeightAdjustment", "density", "navigation"];

module.exports = (app) =>
  withAndroidManifest(app, (mod) => {
    const { $ } = AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults);
    const handled = $["android:configChanges"].split("|");
    $["android:configChanges"] = [...new Set([...handled, ...changes])].join("|");
    return mod;
  });
