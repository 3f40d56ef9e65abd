const { IOSConfig, withXcodeProject } = require("expo/config-plugins");
const texts = require("./permissionTexts.json");

/** By its setting `locales`, Expo would write files for Android, too. */
async function translate(config) {
  const { modResults: project, modRequest } = config;
  const { projectRoot } = modRequest;
  config.modResults = await IOSConfig.Locales.setLocalesAsync({ locales: texts }, { projectRoot, project });
  return config;
}

/** An iPhone asks in the app's words before it lets the app use something. Android has words of its own. */
module.exports = (config) => {
  const infoPlist = { ...config.ios.infoPlist, ...texts.en };
  return withXcodeProject({ ...config, ios: { ...config.ios, infoPlist } }, translate);
};
