const { withAndroidStyles } = require("expo/config-plugins");

/**
 * The app has one look, on a light ground. By itself the Android project follows the phone into dark mode, and writes
 * what has no colour of its own in white.
 */
module.exports = (config) =>
  withAndroidStyles(config, (config) => {
    const theme = config.modResults.resources.style.find(({ $ }) => $.name === "AppTheme");
    theme.$.parent = "Theme.AppCompat.Light.NoActionBar";
    theme.item.push({ $: { name: "android:forceDarkAllowed", "tools:targetApi": "29" }, _: "false" });
    return config;
  });
