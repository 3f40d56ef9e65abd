const texts = require("./permissionTexts.json");

/** An iPhone asks in the app's words before it lets the app use something. Android has words of its own. */
module.exports = (config) => ({
  ...config,
  ios: { ...config.ios, infoPlist: { ...config.ios.infoPlist, ...texts.en } },
  locales: Object.fromEntries(Object.entries(texts).map(([language, ios]) => [language, { ios }])),
});
