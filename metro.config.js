const path = require("node:path");
const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);

// The gesture library's old code for browsers, which it loads beside the new one and never uses.
const isUnused = (name) => /^\.\.?\/web_hammer\//.test(name);

const browserView = path.join("react-native-web", "dist", "exports", "View", "index.js");
const ownView = (name) => path.join(__dirname, "src", "platform", "web", `${name}.tsx`);

/** In browsers, all views behave as on phones: returns the file that takes the place of React Native Web's `View`. */
function viewFor(importer) {
  if (importer === ownView("PhoneView")) return undefined;
  return ownView(importer.includes("react-native-reanimated") ? "LastingView" : "PhoneView");
}

config.resolver.resolveRequest = (context, name, platform) => {
  if (isUnused(name)) return { type: "empty" };
  const found = context.resolveRequest(context, name, platform);
  const view = found.filePath?.endsWith(browserView) && viewFor(context.originModulePath);
  return view ? { ...found, filePath: view } : found;
};

module.exports = config;
