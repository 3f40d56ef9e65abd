const { AndroidConfig, withAndroidManifest } = require("expo/config-plugins");

/**
 * Testers may choose a server without encryption, at an address that nobody knows yet. For anything else the app itself
 * keeps to HTTPS: see src/cloud/secureAddress.ts.
 */
module.exports = (config) =>
  withAndroidManifest(config, (config) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(config.modResults);
    application.$["android:usesCleartextTraffic"] = "true";
    return config;
  });
