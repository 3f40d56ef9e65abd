const { AndroidConfig, withAndroidManifest, withInfoPlist } = require("expo/config-plugins");

function allowOnAndroid(config) {
  const application = AndroidConfig.Manifest.getMainApplicationOrThrow(config.modResults);
  application.$["android:usesCleartextTraffic"] = "true";
  return config;
}

function allowOnIphones(config) {
  // Replaces the whole entry: beside an exception for the local network, iOS would ignore this one.
  config.modResults.NSAppTransportSecurity = { NSAllowsArbitraryLoads: true };
  return config;
}

/**
 * Testers may choose a server without encryption, at an address that nobody knows yet. For anything else the app itself
 * keeps to HTTPS: see src/cloud/secureAddress.ts.
 */
module.exports = (config) => withInfoPlist(withAndroidManifest(config, allowOnAndroid), allowOnIphones);
