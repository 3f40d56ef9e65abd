const { CodeGenerator, withMainActivity } = require("expo/config-plugins");

const letGo = `
    if (Build.VERSION.SDK_INT in Build.VERSION_CODES.S..Build.VERSION_CODES.TIRAMISU) {
      splashScreen.clearOnExitAnimationListener()
    }`.slice(1);

/**
 * Expo takes the splash picture over from the system to fade it out, and lets go of it when the app is left. On Android
 * 12 and 13 that may come too late: the picture then lies over the app for good. There the system itself removes it.
 */
module.exports = (config) =>
  withMainActivity(config, (config) => {
    const { contents } = CodeGenerator.mergeContents({
      src: config.modResults.contents,
      newSrc: letGo,
      tag: "plain-splash",
      anchor: /super\.onCreate\(null\)/,
      offset: 1,
      comment: "    //",
    });
    config.modResults.contents = contents;
    return config;
  });
