const { AndroidConfig, withAndroidStyles } = require("expo/config-plugins");

/**
 * The app has only a light look. The Android project would otherwise follow the phone into dark mode, and write text
 * that has no colour of its own in white.
 */
module.exports = (config) =>
  withAndroidStyles(config, (config) => {
    const { assignStylesValue, getAppThemeGroup } = AndroidConfig.Styles;
    const theme = config.modResults.resources.style.find(({ $ }) => $.name === "AppTheme");
    theme.$.parent = "Theme.AppCompat.Light.NoActionBar";
    config.modResults = assignStylesValue(config.modResults, {
      add: true,
      parent: getAppThemeGroup(),
      name: "android:forceDarkAllowed",
      value: "false",
      targetApi: "29",
    });
    return config;
  });
