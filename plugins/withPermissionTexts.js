const { IOSConfig, withXcodeProject } = require("expo/config-plugins");
const texts = require("./permissionTexts.json");

/** Expo's own setting `locales` would write files for Android, too. */
async function translate(config) {
  const { modResults: project, modRequest } = config;
  const { projectRoot } = modRequest;
  config.modResults = await IOSConfig.Locales.setLocalesAsync({ locales: texts }, { projectRoot, project });
  return config;
}

/** An iPhone asks for a permission in the app's words. Android has words of its own. */
module.exports = (config) => {
  const infoPlist = { ...config.ios.infoPlist, ...texts.en };
  return withXcodeProject({ ...config, ios: { ...config.ios, infoPlist } }, translate);
};
