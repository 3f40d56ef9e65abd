const { AndroidConfig, withAndroidManifest, withInfoPlist } = require("expo/config-plugins");

function keepOnAndroid(config) {
  AndroidConfig.Manifest.ensureToolsAvailable(config.modResults);
  const application = AndroidConfig.Manifest.getMainApplicationOrThrow(config.modResults);
  application.$["android:supportsRtl"] = "false";
  // Overrules libraries that say otherwise.
  application.$["tools:replace"] = "android:supportsRtl";
  return config;
}

function keepOnIphones(config) {
  config.modResults.ExpoLocalization_supportsRTL = false;
  return config;
}

/**
 * The app speaks no language that is written from right to left. A phone set to such a language would still mirror the
 * app's screens, and place sliding parts outside of them.
 */
module.exports = (config) => withInfoPlist(withAndroidManifest(config, keepOnAndroid), keepOnIphones);
