const { AndroidConfig, withAndroidManifest } = require("expo/config-plugins");

/**
 * When one of these changes, Android begins all pages anew, unless the app says that it can go on. They change with
 * another size of texts or of all that is shown, bold texts, the other screen of a foldable, a keyboard with arrows.
 */
const changes = ["fontScale", "fontWeightAdjustment", "density", "navigation"];

module.exports = (app) =>
  withAndroidManifest(app, (mod) => {
    const { $ } = AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults);
    const handled = $["android:configChanges"].split("|");
    $["android:configChanges"] = [...new Set([...handled, ...changes])].join("|");
    return mod;
  });
